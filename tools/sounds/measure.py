#!/usr/bin/python3
"""Measures the written files, for those who can't listen: ./measure.py [NAME…]"""
import argparse
from concurrent.futures import ProcessPoolExecutor

parser = argparse.ArgumentParser(description=__doc__)
parser.add_argument("names", metavar="NAME", nargs="*")
named = parser.parse_args().names

import numpy as np

import audio
from audio import RATE

BANDS = (60, 125, 250, 500, 1000, 2000, 4000, 8000, 16000)


def phone(sound):
    """What a small speaker leaves of it."""
    frequency = np.maximum(np.fft.rfftfreq(len(sound), 1 / RATE), 1)
    return np.fft.irfft(np.fft.rfft(sound, axis=0) / (1 + (350 / frequency[:, None]) ** 4), len(sound), axis=0)


def spectrum(sound):
    """The strength of each octave, in dB below the whole."""
    power, frequency = (np.abs(np.fft.rfft(sound, axis=0)) ** 2).sum(1), np.fft.rfftfreq(len(sound), 1 / RATE)
    return [10 * np.log10(power[(frequency >= low) & (frequency < high)].sum() / power.sum() + 1e-9) for low, high in zip(BANDS, BANDS[1:])]


def seam(sound):
    """The step from the last sample to the first, and the bend there, beside the strongest 1 % around."""
    round_ = np.concatenate((sound[-2000:], sound[:2000])).mean(1)
    steps = [np.abs(np.diff(round_, order)) for order in (1, 2)]
    return max(part[1999 - order : 2001].max() / (np.quantile(part, 0.99) + 1e-6) for order, part in zip((1, 2), steps))


def measure(name):
    sound = audio.read(name)
    octaves = " ".join(f"{value:4.0f}" for value in spectrum(sound))
    if name.startswith("BG_"):
        power = audio.level(audio.weighted(sound))
        longest = max((len(run) for run in "".join("x " [int(value > -45)] for value in power).split()), default=0) / 10
        values = f"{audio.loudness(sound):6.1f} {audio.peak(sound):6.1f} {seam(sound):5.2f} {longest:5.1f}"
    else:
        values = f"{audio.loudest(sound):6.1f} {audio.peak(sound):6.1f} {audio.loudest(phone(sound)) - audio.loudest(sound):5.1f}      "
    return f"{len(sound) / RATE:6.2f} {values}  {octaves}  {name}"


if __name__ == "__main__":
    names = named or sorted(path.stem for path in audio.SOUNDS.glob("*.ogg"))
    print("     s   LUFS   peak  seam quiet  octaves from 60 Hz" + " " * 22 + "(effects: in place of the seam, what a phone loses)")
    with ProcessPoolExecutor() as workers:
        print(*workers.map(measure, names), sep="\n")
