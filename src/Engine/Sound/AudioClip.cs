using System.Buffers;
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>A recording. A short one is kept in memory, a long one is read from its file while it plays.</summary>
public sealed class AudioClip
{
    /// <summary>Sample frames per second of all recordings and of the player.</summary>
    public const int Rate = 44100;

    /// <summary>A recording of more bytes stays in its file. Only music is that long.</summary>
    private const int Long = 2 << 20;

    /// <summary>Bytes at the start of the file that hold the header of a long recording.</summary>
    private const int Head = 4 << 10;

    private readonly ReadOnlyMemory<byte> samples;
    private readonly AudioBlocks? blocks;

    private AudioClip(string name, int channels, int length, ReadOnlyMemory<byte> samples, AudioBlocks? blocks)
    {
        Name = name;
        Channels = channels;
        FrameCount = length / sizeof(short) / channels;
        this.samples = samples;
        this.blocks = blocks;
    }

    public string Name { get; }

    /// <summary>1 for mono, 2 for stereo with left and right in turn.</summary>
    public int Channels { get; }

    /// <summary>Length in seconds.</summary>
    public float Length => FrameCount / (float)Rate;

    internal int FrameCount { get; }

    /// <summary>The samples from that frame on, as far as they are loaded: at least one frame, unless the recording is over.</summary>
    internal ReadOnlySpan<short> From(int frame)
    {
        var place = frame * Channels * sizeof(short);
        return MemoryMarshal.Cast<byte, short>(blocks == null ? samples.Span[place..] : blocks.From(place));
    }

    /// <summary>How many bytes of a file of that length must be read to create the clip.</summary>
    internal static int NeededOf(int fileLength) => fileLength > Long + Head ? Head : fileLength;

    /// <summary>Reads a WAV file of 16 bits, or a packed sound.</summary>
    /// <param name="wav">The whole file; for music its beginning is enough.</param>
    /// <param name="readPart">
    /// Fills the memory with the file's bytes from that position on, at any later time. With it, music stays in the file.
    /// </param>
    /// <param name="fileLength">Bytes of the whole file.</param>
    /// <exception cref="InvalidDataException">The file is broken, or of another kind.</exception>
    public static AudioClip Read(byte[] wav, string name, Func<int, Memory<byte>, bool>? readPart = null, int? fileLength = null)
    {
        if (PackedSound.ReadHeader(wav, out var sides, out var frames))
        {
            if ((fileLength ?? wav.Length) < PackedSound.LengthOf(frames, sides))
                throw new InvalidDataException("the sound is cut off");

            return ReadPacked(name, sides, frames, wav, readPart);
        }

        try
        {
            var channels = ReadChunks(wav, fileLength ?? wav.Length, out var start, out var length);
            return readPart != null && length > Long
                ? new AudioClip(name, channels, length, default, new AudioBlocks(length, (place, part) => readPart(start + place, part)))
                : new AudioClip(name, channels, length, wav.AsMemory(start, length), null);
        }
        catch (ArgumentOutOfRangeException)
        {
            throw new InvalidDataException("the sound is cut off");
        }
    }

    private static AudioClip ReadPacked(string name, int channels, int frames, byte[] file, Func<int, Memory<byte>, bool>? readPart)
    {
        var length = frames * channels * sizeof(short);
        if (length > Long)
            return new AudioClip(name, channels, length, default, new AudioBlocks(length, ReadPage));

        var samples = new byte[length];
        readPart = null; // the file is short enough to be here as a whole
        for (var place = 0; place < length; place += PackedSound.Page)
            ReadPage(place, samples.AsMemory(place, Math.Min(PackedSound.Page, length - place)));
        return new AudioClip(name, channels, length, samples, null);

        bool ReadPage(int place, Memory<byte> page)
        {
            var count = PackedSound.PackedLength(page.Length, channels);
            var bytes = ArrayPool<byte>.Shared.Rent(count);
            var packed = bytes.AsMemory(0, count);
            var start = PackedSound.PlaceOf(place, channels);
            var isThere = readPart?.Invoke(start, packed) ?? file.AsMemory(start, count).TryCopyTo(packed);
            if (isThere)
                PackedSound.UnpackPage(packed.Span, page.Span, channels);
            ArrayPool<byte>.Shared.Return(bytes);
            return isThere;
        }
    }

    private static int ReadChunks(ReadOnlySpan<byte> wav, int fileLength, out int start, out int length)
    {
        if (!wav.StartsWith("RIFF"u8) || !wav[8..].StartsWith("WAVE"u8))
            throw new InvalidDataException("it is no WAV file");

        var channels = 0;
        for (var at = 12; ;)
        {
            length = BinaryPrimitives.ReadInt32LittleEndian(wav[(at + 4)..]);
            start = at + 8;
            if (wav[at..].StartsWith("fmt "u8))
            {
                var chunk = wav.Slice(start, length);
                channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
                var rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
                var bits = BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]);
                if (chunk[0] != 1 || channels is not (1 or 2) || rate != Rate || bits != 16)
                    throw new InvalidDataException(
                        $"it has {channels} channels, {rate} Hz and {bits} bits in place of 1 or 2, {Rate} and 16");
            }
            else if (wav[at..].StartsWith("data"u8) && channels > 0)
            {
                ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)length, (uint)(fileLength - start));
                length = length / 2 / channels * channels * sizeof(short);
                return channels;
            }

            at = start + length + (length & 1);
        }
    }
}
