namespace Engine.Sound;

/// <summary>Reads a long recording from its file block by block, some seconds ahead of the playback.</summary>
internal sealed class AudioBlocks
{
    private const int Size = PackedSound.Page;

    private readonly int length;
    private readonly Func<int, Memory<byte>, bool> read;
    private (int Number, Task<byte[]> Bytes) next;
    private (int Number, Task<byte[]> Bytes)? current;

    /// <param name="length">Length of the whole recording, in bytes.</param>
    /// <param name="read">Fills the memory with the recording's bytes from that position on. False if the file is gone.</param>
    public AudioBlocks(int length, Func<int, Memory<byte>, bool> read)
    {
        (this.length, this.read) = (length, read);
        next = Begin(0, new byte[Size]);
    }

    /// <summary>The bytes from that position to the end of its block. Waits for the file only after a jump.</summary>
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
