/*
 * Bakes a LayoutPackage into one byte array and opens such an array again. The bytes hold a number
 * that marks the format, the table of texts, the directory with items and pictures, and last the
 * bodies of the items. LayoutOutput and LayoutInput write and read the basic values, and a text in
 * the directory or a body is only a number into the table that LayoutTexts collects. The
 * constructor reads everything up to the bodies; ReadItem later jumps to one body by its offset
 * and lets LayoutCodec read it.
 */
using System.Text;

namespace Engine.UI.Layouts;

/// <summary>
/// A baked package. Opening it reads only names, sizes and pictures; an item is read when it is first built, so a package with
/// two hundred screens opens as fast as one with two.
/// </summary>
public sealed class LayoutFile
{
    public const string FileName = "layouts.bin";

    /// <summary>
    /// The first four bytes of a package. The constructor refuses bytes that start differently
    /// before it reads anything else, so this has to change when the format does.
    /// </summary>
    private const int Magic = 0x31495543;

    /// <summary>
    /// Kept for as long as the package, with a single position that every ReadItem moves. Two items
    /// must not be read at the same time from different threads.
    /// </summary>
    private readonly LayoutInput input;
    /// <summary>
    /// IndexOf asks the ids first, so a text that is the id of one item and the name of another
    /// finds the one with the id.
    /// </summary>
    private readonly Dictionary<string, int> itemsByName = new();
    private readonly Dictionary<string, int> itemsById = new();
    private readonly Entry[] entries;

    private LayoutFile(byte[] bytes)
    {
        input = new LayoutInput(bytes);
        if (input.Int() != Magic)
            throw new InvalidDataException("not a baked package of this version");

        // Has to come before the first Text(), which looks its number up in this table. It leaves
        // the input at the start of the directory.
        input.ReadTexts();
        Name = input.Text();
        Id = input.Text();
        entries = new Entry[input.Count()];
        for (var i = 0; i < entries.Length; i++)
        {
            var entry = new Entry
            {
                Name = input.Text(), Id = input.Text(), Kind = (LayoutKind)input.Byte(), Width = input.Float(), Height = input.Float(),
                Offset = input.Int(),
            };
            entries[i] = entry;
            // Of two items with the same name the later one is found, since the indexer overwrites
            // without an error. Both can still be reached by index.
            itemsByName[entry.Name] = i;
            itemsById[entry.Id] = i;
        }

        var pictures = new LayoutPicture[input.Count()];
        for (var i = 0; i < pictures.Length; i++)
            pictures[i] = ReadPicture();
        Pictures = pictures;
    }

    public string Name { get; }

    public string Id { get; }

    public IReadOnlyList<LayoutPicture> Pictures { get; }

    public int ItemCount => entries.Length;

    public static LayoutFile Open(byte[] bytes) => new(bytes);

    /// <summary>Index of the item with this name or id, or -1.</summary>
    public int IndexOf(string nameOrId) =>
        itemsById.TryGetValue(nameOrId, out var index) || itemsByName.TryGetValue(nameOrId, out index) ? index : -1;

    public string ItemName(int index) => entries[index].Name;

    public string ItemId(int index) => entries[index].Id;

    public LayoutKind ItemKind(int index) => entries[index].Kind;

    /// <summary>The item's size. False if it depends on the content.</summary>
    public bool TrySize(int index, out float width, out float height)
    {
        width = entries[index].Width;
        height = entries[index].Height;
        // NaN stands for a size that is not a plain number. The out values are set even when the
        // result is false, so one of them may be NaN and the other usable.
        return !float.IsNaN(width) && !float.IsNaN(height);
    }

    /// <summary>
    /// Builds a new item on each call and keeps none, so callers that need it again should hold on
    /// to it. Items can be read in any order because the position is set from the directory first.
    /// </summary>
    public LayoutItem ReadItem(int index)
    {
        var entry = entries[index];
        input.Position = entry.Offset;
        var item = new LayoutItem { Name = entry.Name, Id = entry.Id, Kind = entry.Kind };
        LayoutCodec.Read(input, item);
        return item;
    }

    public static byte[] Write(LayoutPackage package)
    {
        // Shared by the bodies and the directory, so that a text used in both gets the same
        // number.
        var texts = new LayoutTexts();
        var bodies = new LayoutOutput(texts);
        var offsets = new int[package.Items.Count];
        for (var i = 0; i < offsets.Length; i++)
        {
            // Counted from the start of the bodies for now, as the length of what stands before
            // them isn't known yet.
            offsets[i] = bodies.Length;
            LayoutCodec.Write(bodies, package.Items[i]);
        }

        // The directory holds the positions of the items, which follow it. So it is written twice: the first time to learn its length.
        var directory = WriteDirectory(package, texts, offsets, 0);
        // Taken only after the first directory, which adds the names and ids of the package, items
        // and pictures. The second directory uses the same texts and adds no new ones, so this
        // table stays complete.
        var table = texts.ToArray();
        // With a table of 100 bytes and a directory of 60, the bodies start at 4 + 100 + 60 = 164,
        // and an item at offset 20 gets 184. This holds because offsets are written with Int,
        // which takes four bytes for any value, so the directory keeps its length.
        var start = sizeof(int) + table.Length + directory.Length;
        directory = WriteDirectory(package, texts, offsets, start);

        using var result = new MemoryStream();
        result.Write(BitConverter.GetBytes(Magic), 0, sizeof(int));
        result.Write(table, 0, table.Length);
        result.Write(directory, 0, directory.Length);
        var items = bodies.ToArray();
        result.Write(items, 0, items.Length);
        return result.ToArray();
    }

    /// <summary>
    /// The order of the fields must match the constructor and ReadPicture, which read them back.
    /// </summary>
    private static byte[] WriteDirectory(LayoutPackage package, LayoutTexts texts, int[] offsets, int start)
    {
        var output = new LayoutOutput(texts);
        output.Text(package.Name);
        output.Text(package.Id);
        output.Count(offsets.Length);
        for (var i = 0; i < offsets.Length; i++)
        {
            var item = package.Items[i];
            output.Text(item.Name);
            output.Text(item.Id);
            output.Byte((byte)item.Kind);
            output.Float(Fixed(item.Horizontal));
            output.Float(Fixed(item.Vertical));
            output.Int(start + offsets[i]);
        }

        output.Count(package.Pictures.Count);
        foreach (var picture in package.Pictures)
            WritePicture(output, picture);
        return output.ToArray();
    }

    /// <summary>
    /// Only a size that follows nothing is known without building the item. One that depends on a
    /// child, or is missing, becomes NaN, which TrySize reports as false.
    /// </summary>
    private static float Fixed(LayoutAxis axis) => axis.Size.IsSet && axis.Size.Of == LayoutRule.Nothing ? axis.Size.Offset : float.NaN;

    private static void WritePicture(LayoutOutput output, LayoutPicture picture)
    {
        output.Text(picture.Name);
        output.Text(picture.Id);
        output.Count(picture.Sheet);
        // Thirteen numbers without names, told apart only by their order, which ReadPicture
        // repeats.
        foreach (var number in new[]
                 {
                     picture.X, picture.Y, picture.Width, picture.Height, picture.Density, picture.FullWidth, picture.FullHeight,
                     picture.OffsetX, picture.OffsetY, picture.SliceLeft, picture.SliceTop, picture.SliceRight, picture.SliceBottom,
                 })
            output.Float(number);
        output.Byte((byte)(picture.Tiled ? 1 : 0));
    }

    private LayoutPicture ReadPicture() => new()
    {
        Name = input.Text(), Id = input.Text(), Sheet = input.Count(),
        X = input.Float(), Y = input.Float(), Width = input.Float(), Height = input.Float(), Density = input.Float(),
        FullWidth = input.Float(), FullHeight = input.Float(), OffsetX = input.Float(), OffsetY = input.Float(),
        SliceLeft = input.Float(), SliceTop = input.Float(), SliceRight = input.Float(), SliceBottom = input.Float(),
        Tiled = input.Byte() != 0,
    };

    /// <summary>
    /// What is kept in memory for each item until its body is read. Offset counts from the first
    /// byte of the package, not from the first body.
    /// </summary>
    private struct Entry
    {
        public string Name;
        public string Id;
        public LayoutKind Kind;
        public float Width, Height;
        public int Offset;
    }
}

/// <summary>All texts of a package, each stored once.</summary>
internal sealed class LayoutTexts
{
    /// <summary>
    /// The number of a text is its index in the list below; the two must grow together.
    /// </summary>
    private readonly Dictionary<string, int> numbers = new();
    private readonly List<string> texts = new();

    public int NumberOf(string text)
    {
        if (numbers.TryGetValue(text, out var number))
            return number;

        number = texts.Count;
        texts.Add(text);
        numbers.Add(text, number);
        return number;
    }

    public byte[] ToArray()
    {
        // Only Count and Byte may be used on this output. Text would add to the list while the
        // loop goes through it.
        var output = new LayoutOutput(this);
        output.Count(texts.Count);
        foreach (var text in texts)
        {
            var bytes = Encoding.UTF8.GetBytes(text);
            output.Count(bytes.Length);
            foreach (var part in bytes)
                output.Byte(part);
        }

        return output.ToArray();
    }
}

internal sealed class LayoutOutput
{
    private readonly MemoryStream stream = new();
    private readonly LayoutTexts texts;

    public LayoutOutput(LayoutTexts texts) => this.texts = texts;

    public int Length => (int)stream.Length;

    public byte[] ToArray() => stream.ToArray();

    public void Byte(byte value) => stream.WriteByte(value);

    /// <summary>Writes a number of 0 or more in as few bytes as possible.</summary>
    public void Count(int value)
    {
        // Seven bits a byte, lowest first, with the top bit set while more follow. 300 becomes 172
        // (44 + 128) and 2; numbers up to 127 take one byte.
        var rest = (uint)value;
        for (; rest > 127; rest >>= 7)
            stream.WriteByte((byte)(rest | 128));
        stream.WriteByte((byte)rest);
    }

    public void Int(int value) => stream.Write(BitConverter.GetBytes(value), 0, sizeof(int));

    public void Float(float value) => stream.Write(BitConverter.GetBytes(value), 0, sizeof(float));

    /// <summary>
    /// Writes only the number of the text. The characters are stored by LayoutTexts.ToArray, so the
    /// table must be saved along with this output.
    /// </summary>
    public void Text(string value) => Count(texts.NumberOf(value));
}

internal sealed class LayoutInput
{
    private readonly byte[] bytes;
    /// <summary>
    /// An entry is null until its text is first asked for, and then holds the decoded string for
    /// later uses.
    /// </summary>
    private string?[] texts = Array.Empty<string?>();
    private int[] textStarts = Array.Empty<int>();

    public LayoutInput(byte[] bytes) => this.bytes = bytes;

    public int Position { get; set; }

    public byte Byte() => bytes[Position++];

    public int Count()
    {
        // Undoes LayoutOutput.Count: 172 and 2 give 44 + (2 << 7) = 300. The first byte below 128
        // ends the number.
        var result = 0;
        for (var shift = 0; ; shift += 7)
        {
            var part = bytes[Position++];
            result |= (part & 127) << shift;
            if (part < 128)
                return result;
        }
    }

    public int Int()
    {
        Position += sizeof(int);
        return BitConverter.ToInt32(bytes, Position - sizeof(int));
    }

    public float Float()
    {
        Position += sizeof(float);
        return BitConverter.ToSingle(bytes, Position - sizeof(float));
    }

    public string Text()
    {
        var number = Count();
        var text = texts[number];
        if (text != null)
            return text;

        // Decoding jumps into the table at the front of the package. Without going back
        // afterwards, the next field would be read from there.
        var back = Position;
        Position = textStarts[number];
        var length = Count();
        text = texts[number] = Encoding.UTF8.GetString(bytes, Position, length);
        Position = back;
        return text;
    }

    /// <summary>Reads the positions of the texts; a text is decoded when it is first used.</summary>
    public void ReadTexts()
    {
        textStarts = new int[Count()];
        texts = new string?[textStarts.Length];
        for (var i = 0; i < textStarts.Length; i++)
        {
            textStarts[i] = Position;
            var length = Count();
            // Skips the characters, so that after the loop the position is just behind the table.
            Position += length;
        }
    }
}
