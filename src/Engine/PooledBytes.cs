using System.Buffers;

namespace Engine;

/// <summary>
/// A buffer for bytes that are only needed for a moment, in pooled memory. With new memory for each save of a large table, getting the memory
/// would take longer than the writing.
/// </summary>
public sealed class PooledBytes : IBufferWriter<byte>, IDisposable
{
    /// <summary>Its own, since the shared pool keeps arrays of each size for each thread: with every save on another one, 8 MB.</summary>
    private static readonly ArrayPool<byte> Pool = ArrayPool<byte>.Create(maxArrayLength: 1 << 22, maxArraysPerBucket: 4);

    private byte[] bytes = Pool.Rent(1 << 16);
    private int length;

    public Span<byte> Written => bytes.AsSpan(0, length);

    public void Clear() => length = 0;

    public void Advance(int count) => length += count;

    public Memory<byte> GetMemory(int sizeHint = 0)
    {
        Reserve(sizeHint);
        return bytes.AsMemory(length);
    }

    public Span<byte> GetSpan(int sizeHint = 0)
    {
        Reserve(sizeHint);
        return bytes.AsSpan(length);
    }

    public void Dispose()
    {
        Pool.Return(bytes);
        (bytes, length) = ([], 0);
    }

    private void Reserve(int size)
    {
        if (bytes.Length - length >= Math.Max(size, 1))
            return;

        var larger = Pool.Rent(Math.Max(bytes.Length * 2, length + size));
        Written.CopyTo(larger);
        Pool.Return(bytes);
        bytes = larger;
    }
}
