namespace Engine.Sound;

/// <summary>A long recording that stays in its file. What is heard next is read beside the player, some seconds ahead.</summary>
internal sealed class AudioBlocks
{
    /// <summary>Bytes: three seconds of two channels, in whole moments.</summary>
    private const int Size = 512 << 10;

    private readonly int length;
    private readonly Func<int, Memory<byte>, bool> read;
    private (int Number, Task<byte[]> Bytes) next;
    private (int Number, Task<byte[]> Bytes)? current;

    /// <param name="length">Of the whole recording, in bytes.</param>
    /// <param name="read">Fills the memory with what the recording has from that place on. False if the file is gone.</param>
    public AudioBlocks(int length, Func<int, Memory<byte>, bool> read)
    {
        (this.length, this.read) = (length, read);
        next = Begin(0, new byte[Size]);
    }

    /// <summary>The bytes from that place to the end of its block. Only after a jump this waits for the file.</summary>
    public ReadOnlySpan<byte> From(int place)
    {
        var number = place / Size;
        if (current?.Number != number)
        {
            var over = current?.Bytes.Result ?? new byte[Size];
            current = next.Number == number ? next : Begin(number, new byte[Size]);
            next = Begin((number + 1) * Size < length ? number + 1 : 0, over);
        }

        return current.Value.Bytes.Result.AsSpan(0, Math.Min(Size, length - number * Size))[(place % Size)..];
    }

    private (int, Task<byte[]>) Begin(int number, byte[] bytes) => (number, Task.Run(() =>
    {
        if (!read(number * Size, bytes.AsMemory(0, Math.Min(Size, length - number * Size))))
            Array.Clear(bytes); // silence
        return bytes;
    }));
}
