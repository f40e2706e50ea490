using System.Buffers;
using Microsoft.AspNetCore.Connections;

namespace Server;

/// <summary>
/// Memory for what comes over the connections. The web server's own has blocks of 4 KB, so that an upload arrives in hundreds of pieces, each with a
/// call of the system. A connection has a block only while something arrives.
/// </summary>
internal sealed class LargeBlocks : MemoryPool<byte>, IMemoryPoolFactory<byte>
{
    private const int Block = 64 << 10;

    public override int MaxBufferSize => Shared.MaxBufferSize;

    public MemoryPool<byte> Create(MemoryPoolOptions? options = null) => this;

    public override IMemoryOwner<byte> Rent(int minBufferSize = -1) => Shared.Rent(Math.Max(minBufferSize, Block));

    protected override void Dispose(bool disposing)
    {
        // The memory belongs to the shared pool.
    }
}
