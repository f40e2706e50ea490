/*
 * Turns a SkeletonData into a flat binary stream and back. Write and Read mirror each other field
 * by field: the stream holds no tags, so a change to the order or type on one side needs the same
 * change on the other. Bones come first, then slots, then animations, because later parts name
 * earlier ones by index and ReadIndex checks such an index against the count already read. Both
 * sides also build up the same lists of animations and curves as they go, so that a repeated one
 * is stored as its number alone. The animations have no count and run to the end of the stream, so
 * nothing may follow a figure in it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Figures;

/// <summary>
/// Stores a figure as the game keeps it. Foes are loaded while the player fights: reading them from JSON would leave megabytes of garbage, whose
/// collection stops the frame.
/// </summary>
internal static class SkeletonCodec
{
    /// <summary>
    /// Stands for a root bone's missing parent, an empty slot and an animation whose body follows.
    /// It equals what IndexOf returns for something it can't find, so the writing side stores that
    /// result as it is.
    /// </summary>
    private const int None = -1;

    public static void Write(BinaryWriter output, SkeletonData figure)
    {
        output.Write(figure.Bones.Length);
        foreach (var bone in figure.Bones)
        {
            output.Write(bone.Name);
            output.Write(bone.Parent);
            WriteValue(output, bone.Position);
            output.Write(bone.Rotation);
            WriteValue(output, bone.Scale);
        }

        output.Write(figure.Slots.Length);
        foreach (var slot in figure.Slots)
            WriteSlot(output, slot);

        // Linear takes number 0 on both sides before any key is handled. Read must start its list
        // in the same way, or every stored curve number would be off by one.
        var (animations, curves) = (new List<Animation>(), new List<Curve> { Curve.Linear });
        foreach (var name in figure.Animations)
        {
            var animation = figure.Find(name)!;
            // If "run" is a second name for "walk", the stream gets "walk", -1 and the body, then
            // "run" and 0. Both names lead to one shared object again after reading.
            var known = animations.IndexOf(animation);
            output.Write(name);
            output.Write(known);
            if (known >= 0)
                continue; // another name for it

            animations.Add(animation);
            WriteAnimation(output, animation, figure.Slots, curves);
        }
    }

    /// <summary>Reads a figure up to the end of the stream.</summary>
    /// <exception cref="InvalidDataException">The figure is broken. Any other exception means the same.</exception>
    public static SkeletonData Read(BinaryReader input, string key)
    {
        var figure = new SkeletonData(key) { Bones = new BoneData[ReadCount(input)] };
        for (var i = 0; i < figure.Bones.Length; i++)
        {
            // The limit for the parent is the bone's own index, so a parent precedes its children,
            // and the first bone can only have None. Skeleton relies on this when it creates its
            // bones in a single pass. The arguments are evaluated from left to right, which keeps
            // them in the order of Write.
            figure.Bones[i] = new BoneData(
                input.ReadString(), ReadIndex(input, i, None), ReadValue<Vector2>(input), input.ReadSingle(), ReadValue<Vector2>(input));
        }

        figure.Slots = new SlotData[ReadCount(input)];
        for (var i = 0; i < figure.Slots.Length; i++)
            figure.Slots[i] = ReadSlot(input, figure.Bones.Length);

        var (animations, curves) = (new List<Animation>(), new List<Curve> { Curve.Linear });
        // Needs a stream that knows its length. SkeletonPack passes one that ends where the sheet
        // with the pictures begins.
        while (input.BaseStream.Position < input.BaseStream.Length)
        {
            var name = input.ReadString();
            var known = ReadIndex(input, animations.Count, None);
            if (known == None)
                animations.Add(ReadAnimation(input, figure, curves));
            figure.Add(name, known == None ? animations[^1] : animations[known]);
        }

        return figure;
    }

    private static void WriteSlot(BinaryWriter output, SlotData slot)
    {
        output.Write(slot.Name);
        output.Write(slot.Bone);
        WriteValue(output, slot.Color);
        output.Write(slot.Attachments.Length);
        foreach (var attachment in slot.Attachments)
        {
            output.Write(attachment.Name);
            output.Write(attachment.IsBox);
            WriteArray(output, attachment.Corners);
            WriteArray(output, attachment.TextureCorners);
        }

        // Gives -1 for a slot that is empty at rest. It comes after the attachments because
        // ReadSlot needs them to turn the index back into an object.
        output.Write(Array.IndexOf(slot.Attachments, slot.Rest));
    }

    private static SlotData ReadSlot(BinaryReader input, int bones)
    {
        var (name, bone, color) = (input.ReadString(), ReadIndex(input, bones), ReadValue<Color>(input));
        var attachments = new Attachment[ReadCount(input)];
        for (var i = 0; i < attachments.Length; i++)
            attachments[i] = new Attachment(input.ReadString(), input.ReadBoolean(), ReadArray<Vector2>(input), ReadArray<Vector2>(input));
        return new SlotData(name, bone, color, attachments, ReadAttachment(input, attachments));
    }

    private static void WriteAnimation(BinaryWriter output, Animation animation, SlotData[] slots, List<Curve> curves)
    {
        output.Write(animation.Duration);
        output.Write(animation.Bones.Count);
        foreach (var line in animation.Bones)
        {
            output.Write(line.Bone);
            output.Write((int)line.Kind);
            WriteKeys(output, line.Keys, curves);
        }

        output.Write(animation.Colors.Count);
        foreach (var line in animation.Colors)
        {
            output.Write(line.Slot);
            output.Write(line.AlphaOnly);
            WriteKeys(output, line.Keys, curves);
        }

        output.Write(animation.Shown.Count);
        foreach (var line in animation.Shown)
        {
            output.Write(line.Slot);
            output.Write(line.Keys.Length);
            foreach (var (time, attachment) in line.Keys)
            {
                output.Write(time);
                // The index counts within this slot's own attachments; -1 is a key that empties
                // the slot.
                output.Write(Array.IndexOf(slots[line.Slot].Attachments, attachment));
            }
        }

        output.Write(animation.Orders.Count);
        foreach (var (time, order) in animation.Orders)
        {
            output.Write(time);
            // A null order, which means the usual one, is stored as an empty array, and
            // ReadAnimation turns an empty array back into null.
            WriteArray(output, order ?? []);
        }

        output.Write(animation.Events.Count);
        foreach (var (time, news) in animation.Events)
        {
            output.Write(time);
            output.Write(news.Name);
            // A BinaryWriter can't write a null string, so this flag tells a missing text from an
            // empty one.
            output.Write(news.Text != null);
            if (news.Text != null)
                output.Write(news.Text);
        }
    }

    private static Animation ReadAnimation(BinaryReader input, SkeletonData figure, List<Curve> curves)
    {
        var animation = new Animation { Duration = input.ReadSingle() };
        // ReadSize returns the count and reserves the room in one step. The count is read once, as
        // the loop starts, and then only counted down.
        for (var left = ReadSize(input, animation.Bones); left > 0; left--)
            animation.Bones.Add(new BoneLine(ReadIndex(input, figure.Bones.Length), (BoneMotion)input.ReadInt32(), ReadKeys(input, curves)));
        for (var left = ReadSize(input, animation.Colors); left > 0; left--)
            animation.Colors.Add(new ColorLine(ReadIndex(input, figure.Slots.Length), input.ReadBoolean(), ReadKeys(input, curves)));
        for (var left = ReadSize(input, animation.Shown); left > 0; left--)
        {
            var slot = ReadIndex(input, figure.Slots.Length);
            var keys = new (float, Attachment?)[ReadCount(input)];
            for (var i = 0; i < keys.Length; i++)
                keys[i] = (input.ReadSingle(), ReadAttachment(input, figure.Slots[slot].Attachments));
            animation.Shown.Add(new ShowLine(slot, keys));
        }

        for (var left = ReadSize(input, animation.Orders); left > 0; left--)
            animation.Orders.Add((input.ReadSingle(), ReadArray<int>(input) is { Length: > 0 } order ? order : null));
        for (var left = ReadSize(input, animation.Events); left > 0; left--)
            animation.Events.Add((input.ReadSingle(), new AnimationEvent(input.ReadString(), input.ReadBoolean() ? input.ReadString() : null)));
        return animation;
    }

    /// <summary>
    /// Stores times, values and curves one after the other. Only the times carry a length, so the
    /// keys must have exactly one value and one curve for each time.
    /// </summary>
    private static void WriteKeys(BinaryWriter output, Keys keys, List<Curve> curves)
    {
        WriteArray(output, keys.Times);
        // Picks the fewest numbers that restore every value of the line: (0.5, 0.5, 0.5, 0.5)
        // needs 1, (3, 7, 0, 0) needs 2, anything else 4. A single wider key widens the whole
        // line. Without keys the width is 1, and no values follow.
        var width = keys.Values.All(static value => value == new Vector4(value.X)) ? 1
            : keys.Values.All(static value => value is { Z: 0, W: 0 }) ? 2
            : 4;
        output.Write((byte)width);
        foreach (var value in keys.Values)
        {
            for (var i = 0; i < width; i++)
                output.Write(value[i]);
        }

        foreach (var curve in keys.Curves)
        {
            // Most keys share a few curves. A new one follows the first key that has it.
            var known = curves.FindIndex(other => curve == other || curve != Curve.Linear && curve.Shares.AsSpan().SequenceEqual(other.Shares));
            // A number equal to the length of the list announces a new curve. With only Linear
            // known, the first new curve is written as 1 and its shares, and a later key with
            // equal shares writes just 1. The number has 16 bits, which leaves room for 65,536
            // curves in a figure, Linear included.
            output.Write((ushort)(known < 0 ? curves.Count : known));
            if (known >= 0)
                continue;

            curves.Add(curve);
            WriteArray(output, curve.Shares);
        }
    }

    private static Keys ReadKeys(BinaryReader input, List<Curve> curves)
    {
        var (times, width) = (ReadArray<float>(input), input.ReadByte());
        var values = new Vector4[times.Length];
        for (var i = 0; i < values.Length; i++)
        {
            // Must undo the choice in WriteKeys: one number is spread over all four components,
            // two leave Z and W at 0.
            values[i] = width switch
            {
                1 => new Vector4(input.ReadSingle()),
                2 => new Vector4(input.ReadSingle(), input.ReadSingle(), 0, 0),
                _ => ReadValue<Vector4>(input),
            };
        }

        var own = new Curve[times.Length];
        for (var i = 0; i < own.Length; i++)
        {
            var known = input.ReadUInt16();
            // The shares follow only the first use of a curve. The list is shared by all
            // animations of the figure, so it has to grow in exactly the order in which WriteKeys
            // filled its own. A number beyond its end makes the indexer below throw.
            if (known == curves.Count)
                curves.Add(new Curve(ReadArray<float>(input)));
            own[i] = curves[known];
        }

        return new Keys(times, values, own);
    }

    private static Attachment? ReadAttachment(BinaryReader input, Attachment[] attachments) =>
        ReadIndex(input, attachments.Length, None) is var index and not None ? attachments[index] : null;

    /// <summary>
    /// Accepts lowest up to count - 1. With a count of 0 and None as the lowest, only -1 passes.
    /// </summary>
    private static int ReadIndex(BinaryReader input, int count, int lowest = 0) =>
        input.ReadInt32() is var index && index >= lowest && index < count ? index : throw new InvalidDataException("it names a part that it lacks");

    /// <summary>How many things follow. Each takes a byte at least, so a damaged file can't ask for all memory.</summary>
    private static int ReadCount(BinaryReader input) =>
        input.ReadInt32() is var count && count >= 0 && count <= input.BaseStream.Length - input.BaseStream.Position
            ? count
            : throw new InvalidDataException("it is cut off");

    /// <summary>How many things the list will get, which makes room for them.</summary>
    private static int ReadSize<T>(BinaryReader input, List<T> list) => list.Capacity = ReadCount(input);

    /// <summary>
    /// Copies the value's memory as it is, so the layout of the type, such as the order of fields
    /// in Color, is part of the format, as is the machine's byte order.
    /// </summary>
    private static void WriteValue<T>(BinaryWriter output, T value) where T : unmanaged =>
        output.Write(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value)));

    private static T ReadValue<T>(BinaryReader input) where T : unmanaged
    {
        // The value needs no clearing first: ReadExactly either fills all its bytes or throws. It
        // can go straight to the base stream because the BinaryReader does not read ahead.
        Unsafe.SkipInit(out T value);
        input.BaseStream.ReadExactly(MemoryMarshal.AsBytes(new Span<T>(ref value)));
        return value;
    }

    /// <summary>
    /// The length counts elements, not bytes. SkeletonPack uses this pair too, for the areas of the
    /// glowing pictures.
    /// </summary>
    public static void WriteArray<T>(BinaryWriter output, T[] values) where T : unmanaged
    {
        output.Write(values.Length);
        output.Write(MemoryMarshal.AsBytes<T>(values));
    }

    public static T[] ReadArray<T>(BinaryReader input) where T : unmanaged
    {
        // ReadCount compares the number of elements with the bytes that are left, so a damaged
        // length can claim at most the size of one element for each of those bytes. ReadExactly
        // then throws if the stream ends too early.
        var values = new T[ReadCount(input)];
        input.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
