"""What music and effects share: instruments of the soundfonts, loudness, echoes, files."""
import functools
import pathlib
import struct
import subprocess
import tempfile

import numpy as np

RATE = 44100
FOLDER = pathlib.Path(__file__).resolve().parent
SOUNDS = FOLDER.parents[1] / "assets" / "sounds"
FONTS = {
    "music": "/usr/share/sounds/sf2/FluidR3_GM.sf2",
    "noises": "/usr/share/sounds/sf2/FluidR3_GS.sf2",
}


# --- Instruments ---


def play(events, seconds, font="music"):
    """Plays MIDI messages, given as (second, bytes), without any echo. Returns samples × 2."""
    track, last = b"", 0
    # The last message does nothing: it keeps the instruments ringing until then.
    for second, message in sorted(events, key=lambda event: event[0]) + [(seconds, bytes((0xB0, 3, 0)))]:
        tick = max(last, round(second * 960))  # 480 ticks a beat, two beats a second
        delta, last = tick - last, tick
        length = bytes((delta & 127,))
        while delta := delta >> 7:
            length = bytes((delta & 127 | 128,)) + length
        track += length + message
    track += b"\0\xff\x2f\0"
    with tempfile.TemporaryDirectory() as folder:
        score, sound = pathlib.Path(folder, "score.mid"), pathlib.Path(folder, "sound.raw")
        score.write_bytes(b"MThd" + struct.pack(">IHHH", 6, 0, 1, 480) + b"MTrk" + struct.pack(">I", len(track)) + track)
        options = f"-n -i -q -R 0 -C 0 -g 0.5 -r {RATE} -O float -T raw -F".split()
        subprocess.run(["fluidsynth", *options, sound, FONTS[font], score], check=True, capture_output=True)
        samples = np.fromfile(sound, "<f4").reshape(-1, 2).astype(float)
    size = int(seconds * RATE)
    return np.pad(samples, ((0, max(0, size - len(samples))), (0, 0)))[:size]


def choose(program, bank=0, channel=0):
    return [(0, bytes((0xB0 | channel, 0, bank))), (0, bytes((0xC0 | channel, program)))]


def note(second, pitch, strength, seconds, channel=0):
    return [
        (second, bytes((0x90 | channel, pitch, int(np.clip(strength, 1, 127))))),
        (second + seconds, bytes((0x80 | channel, pitch, 0))),
    ]


# --- Loudness, as broadcasters measure it (ITU-R BS.1770) ---


@functools.cache
def ear(size):
    """What the standard's two filters leave of each frequency, for 44.1 kHz."""
    z = np.exp(-2j * np.pi * np.fft.rfftfreq(size))

    def shelf(b, a):
        return (b[0] + b[1] * z + b[2] * z**2) / (1 + a[0] * z + a[1] * z**2)

    return shelf((1.5308412, -2.6509800, 1.1690790), (-1.6636551, 0.7125954)) * shelf((1, -2, 1), (-1.9891697, 0.9891991))


def weighted(sound):
    """The strength of each 0.1 s, as the ear weighs it."""
    size = 1 << len(sound).bit_length()  # quick to filter
    heard = np.fft.irfft(np.fft.rfft(sound, size, axis=0) * ear(size)[:, None], size, axis=0)[: len(sound)]
    step = RATE // 10
    speakers = 2 / sound.shape[1]  # what has one channel comes out of both
    return speakers * np.array([(heard[i : i + step] ** 2).mean(0).sum() for i in range(0, max(1, len(heard) - step // 2), step)])


def level(power):
    return -0.691 + 10 * np.log10(power + 1e-12)


def loudness(sound):
    """In LUFS, over the whole."""
    power = weighted(sound)
    blocks = np.convolve(power, np.ones(4) / 4, "valid") if len(power) > 4 else power
    loud = blocks[level(blocks) > -70]
    return float(level(loud[level(loud) > level(loud.mean()) - 10].mean())) if len(loud) else -70.0


def loudest(sound):
    """In LUFS, at its loudest 0.1 s: what counts for a short effect."""
    return float(level(weighted(sound).max()))


def peak(sound):
    """In dB, between the samples too."""
    spectrum = np.fft.rfft(sound, axis=0)
    fine = np.fft.irfft(spectrum, 4 * len(sound), axis=0) * 4
    return float(20 * np.log10(np.abs(fine).max() + 1e-9))


def pressed(sound, limit):
    """With the few peaks above the limit pressed down softly, a hundredth of a second at a time."""
    starts = np.arange(0, len(sound), 147)
    gain = limit / np.maximum(limit, np.maximum.reduceat(np.abs(sound).max(1), starts))
    gain = np.minimum(gain, np.minimum(np.roll(gain, 1), np.roll(gain, -1)))
    return sound * np.interp(np.arange(len(sound)), starts + 73.5, gain, period=len(sound))[:, None]


# --- Files ---


def write(name, sound, quality):
    """Writes assets/sounds/NAME.ogg, the same bytes from the same samples."""
    samples = (np.clip(sound, -1, 1) * 32767).round().astype("<i2").tobytes()
    channels = str(sound.shape[1])
    options = ["-Q", "-r", "-R", str(RATE), "-B", "16", "-C", channels, "-q", str(quality), "--serial", "1"]
    subprocess.run(["oggenc", *options, "-o", SOUNDS / (name + ".ogg"), "-"], input=samples, check=True)


def read(name):
    """What a player makes of the file."""
    path = SOUNDS / (name + ".ogg")
    raw = subprocess.run(["oggdec", "-Q", "-R", "-o", "-", path], check=True, capture_output=True).stdout
    channels = path.read_bytes()[39]
    return np.frombuffer(raw, "<i2").reshape(-1, channels) / 32768
