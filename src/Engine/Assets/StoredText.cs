using System.Buffers;
using System.Text;

namespace Engine.Assets;

/// <summary>
/// A text of a <see cref="KeyValueStore"/>: a ready one, or one that is made whenever it is needed. It is a class because collections of a
/// struct would be compiled during the first save, which would hold a frame.
/// </summary>
internal sealed class StoredText
{
    private readonly Action<IBufferWriter<byte>>? write;

    public StoredText(string ready) => Ready = ready;

    public StoredText(Action<IBufferWriter<byte>> write) => this.write = write;

    public string? Ready { get; }

    /// <summary>Appends it as UTF-8.</summary>
    public void Write(IBufferWriter<byte> target)
    {
        if (Ready != null)
            Encoding.UTF8.GetBytes(Ready, target);
        else
            write!(target);
    }

    public override string ToString()
    {
        if (Ready != null)
            return Ready;

        using var bytes = new PooledBytes();
        Write(bytes);
        return Encoding.UTF8.GetString(bytes.Written);
    }
}
