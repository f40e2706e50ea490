/*
 * Turns the JSON of one animation into an Animation that a Skeleton can play. Read sends the
 * fields through ReadField to the lists of events, drawing orders and lines for bones and slots,
 * and settles the duration last. All lists of keys pass through InOrder, which checks their times
 * and notes the latest. The steps run inside attempt and add to one shared animation, so a reader
 * serves for a single call of Read.
 */
using System.Numerics;
using Engine.Tweens;

namespace Engine.Figures;

/// <summary>Reads an animation of a figure's file: lines of keys for its bones and slots, its events and its drawing orders.</summary>
/// <param name="attempt">Runs a step, and reports its mistake.</param>
internal sealed class AnimationReader(string name, SkeletonData figure, float pixelsPerUnit, Action<Action> attempt)
{
    private static readonly Curve In = new(Ease.InQuad);
    private static readonly Curve Out = new(Ease.OutQuad);
    private static readonly Curve InOut = new(Ease.InOutSine);
    private static readonly Curve Back = new(Ease.OutBack);

    private readonly Animation animation = new();
    private Curve usualCurve = Curve.Linear;
    /// <summary>
    /// The latest time of any key read so far, be it of an event, an order, a bone or a slot. It
    /// becomes the duration where the file gives none.
    /// </summary>
    private float lastKey;

    /// <summary>What a key holds beside its time.</summary>
    private enum KeyValue { Place, Number, Size, Color }

    public Animation Read(PlacedJson file)
    {
        if (!file.IsObject)
            throw file.Mistake($"the animation '{name}' is no {{ }}");

        // Read ahead of the other fields, wherever it stands in the file, because KeysOf copies
        // the usual curve into the keys while it reads them.
        if (file["curve"] is { } curve)
            usualCurve = CurveOf(curve);
        foreach (var (part, value) in file.Fields)
            attempt(() => ReadField(part, value));

        animation.Duration = file["duration"]?.AsNumber() ?? lastKey;
        // 0 passes, while -1 and 0.0005 don't. Skeleton.Advance goes through a loop once for each
        // duration that fits into a frame, so a tiny one would cost very many passes; 0 ends there
        // at once, even when looped.
        if (animation.Duration is < 0 or > 0 and < 0.001f)
            throw (file["duration"] ?? file)
                .Mistake("an animation lasts a thousandth of a second at least, or nothing at all for a single pose");
        return animation;
    }

    private void ReadField(string part, PlacedJson value)
    {
        switch (part)
        {
            // Read handles these two itself; without this case they would be looked up as names of
            // bones or slots.
            case "curve" or "duration": break;
            case "events": ReadEvents(value); break;
            case "order": ReadOrders(value); break;
            default: ReadPart(part, value); break;
        }
    }

    private void ReadEvents(PlacedJson keys)
    {
        // A key is [time, name] or [time, name, text]. Animation.FirstEventFrom and
        // Skeleton.TellEvents walk this list from the front and stop by time, so it must stay
        // sorted.
        foreach (var (time, key) in InOrder(keys))
            animation.Events.Add((time, new AnimationEvent(ItemOf(key, 1).AsText(), key.Items.Count > 2 ? key.Items[2].AsText() : null)));
    }

    private void ReadOrders(PlacedJson keys)
    {
        foreach (var (time, key) in InOrder(keys))
            animation.Orders.Add((time, DrawOrder.Read(ItemOf(key, 1), figure.Slots)));
    }

    private void ReadPart(string part, PlacedJson lines)
    {
        // A bone and a slot may share a name, so both are looked up and the kind of line decides
        // which one is meant.
        var bone = Array.FindIndex(figure.Bones, one => one.Name == part);
        var slot = Array.FindIndex(figure.Slots, one => one.Name == part);
        if (bone < 0 && slot < 0)
            throw lines.Mistake($"there is no bone or slot '{part}'");

        lines.AllowOnly("move", "turn", "scale", "show", "color", "alpha");
        foreach (var (kind, keys) in lines.Fields)
        {
            attempt(() =>
            {
                if (kind is "move" or "turn" or "scale")
                    ReadBone(bone >= 0 ? bone : throw keys.Mistake($"'{part}' is no bone and can't '{kind}'"), kind, keys);
                else
                    ReadSlot(slot >= 0 ? slot : throw keys.Mistake($"'{part}' is no slot and has no '{kind}'"), kind, keys);
            });
        }
    }

    /// <summary>
    /// The values are changes to the bone's rest pose: Bone adds moves and turns to it and
    /// multiplies its scale, so zero and one stand for rest.
    /// </summary>
    private void ReadBone(int bone, string kind, PlacedJson keys) => animation.Bones.Add(kind switch
    {
        "move" => new BoneLine(bone, BoneMotion.Move, KeysOf(keys, KeyValue.Place, Vector4.Zero)),
        "turn" => new BoneLine(bone, BoneMotion.Turn, KeysOf(keys, KeyValue.Number, Vector4.Zero)),
        _ => new BoneLine(bone, BoneMotion.Scale, KeysOf(keys, KeyValue.Size, Vector4.One)),
    });

    private void ReadSlot(int slot, string kind, PlacedJson keys)
    {
        var data = figure.Slots[slot];
        switch (kind)
        {
            case "show":
                // ToArray runs through the keys before the line is added, so a mistake in one adds
                // nothing. No key is put at 0: until the first one Animation.Apply leaves the
                // slot's picture alone.
                animation.Shown.Add(new ShowLine(slot, InOrder(keys).Select(one => (one.Time, Shown(ItemOf(one.Key, 1), data))).ToArray()));
                break;
            case "alpha":
                animation.Colors.Add(new ColorLine(slot, true, KeysOf(keys, KeyValue.Number, new Vector4(data.Color.A))));
                break;
            case "color":
                // Before the lines that only change its alpha: they keep the rest of the colour.
                animation.Colors.Insert(0, new ColorLine(slot, false, KeysOf(keys, KeyValue.Color, ToVector(data.Color))));
                break;
        }
    }

    /// <summary>Each key is [time, value..., curve]. Before the first one the part is at rest.</summary>
    private Keys KeysOf(PlacedJson keys, KeyValue kind, Vector4 atRest)
    {
        var read = new List<(float Time, Vector4 Value, Curve Curve)>();
        foreach (var (time, key) in InOrder(keys))
        {
            // Keys.At counts on a key at 0. A turn with the single key [0.5, 10] gets 0 at time 0,
            // so with a linear curve it has reached 5 at 0.25.
            if (read.Count == 0 && time > 0)
                read.Add((0, atRest, usualCurve));
            var value = ValueOf(key, kind, out var next);
            if (key.Items.Count > next + 1)
                throw key.Mistake("there is something left over at the end of this key");
            // A key's curve shapes the way to it from the key before, since Keys.At uses the curve
            // of the later one.
            read.Add((time, value, key.Items.Count > next ? CurveOf(key.Items[next]) : usualCurve));
        }

        return new Keys([.. read.Select(static key => key.Time)], [.. read.Select(static key => key.Value)], [.. read.Select(static key => key.Curve)]);
    }

    /// <param name="next">Index of what follows the value in the key.</param>
    private Vector4 ValueOf(PlacedJson key, KeyValue kind, out int next)
    {
        next = 1;
        // Counts the numbers after the time. A curve is a name or a list of its own, so it ends
        // the count: [0.5, 10, "out"] gives next = 2.
        while (next < key.Items.Count && key.Items[next].IsNumber)
            next++;
        switch (kind, next - 1)
        {
            case (KeyValue.Color, 0):
                next = 2;
                return ToVector(ItemOf(key, 1).AsColor());
            // One number fills all four components, so a size of 2 scales x and y alike.
            case (KeyValue.Number or KeyValue.Size, 1):
                return new Vector4(key.Items[1].AsNumber());
            case (KeyValue.Size, 2):
                return new Vector4(key.Items[1].AsNumber(), key.Items[2].AsNumber(), 0, 0);
            case (KeyValue.Place, 2):
                return new Vector4(key.Items[1].AsNumber(), key.Items[2].AsNumber(), 0, 0) / pixelsPerUnit;
            default:
                var wanted = kind switch
                {
                    KeyValue.Place => "x, y",
                    KeyValue.Size => "size or x, y",
                    KeyValue.Color => "colour",
                    _ => "value",
                };
                throw key.Mistake($"a key is [time, {wanted}, curve]");
        }
    }

    /// <summary>
    /// Runs only as the caller takes keys, so its checks throw in the middle of the caller's loop
    /// and lastKey grows key by key.
    /// </summary>
    private IEnumerable<(float Time, PlacedJson Key)> InOrder(PlacedJson keys)
    {
        if (!keys.IsList)
            throw keys.Mistake("a list of keys [[time, ...], ...] is wanted here");

        var last = 0f;
        foreach (var key in keys.Items)
        {
            var time = ItemOf(key, 0).AsNumber();
            // Negative times fail too, as last begins at 0. Equal times pass and make a jump:
            // Keys.At steps over both, so it never divides by their difference of zero.
            if (time < last)
                throw key.Mistake($"this key at {time} comes after one at {last}");

            last = time;
            lastKey = Math.Max(lastKey, time);
            yield return (time, key);
        }
    }

    private static Attachment? Shown(PlacedJson shown, SlotData slot) =>
        shown.IsNull || shown.AsText() == ""
            ? null
            : slot.Find(shown.AsText()) ?? throw shown.Mistake($"nothing called '{shown.AsText()}' hangs on '{slot.Name}'");

    private static PlacedJson ItemOf(PlacedJson key, int index) =>
        key.IsList && index < key.Items.Count ? key.Items[index] : throw key.Mistake("a key is [time, value, ...]");

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    private static Curve CurveOf(PlacedJson curve)
    {
        if (curve is { IsList: true, Items.Count: 4 })
        {
            var points = curve.Items.ConvertAll(point => point.AsNumber());
            // These are the times of the two control points; within 0 and 1 the curve can't run
            // backwards. The other two numbers are not limited, so a value may overshoot.
            if (points[0] is < 0 or > 1 || points[2] is < 0 or > 1)
                throw curve.Mistake("the first and the third number of a curve lie between 0 and 1");
            return new Curve(Ease.Bezier(points[0], points[1], points[2], points[3]));
        }

        return curve.AsText() switch
        {
            "linear" => Curve.Linear,
            "step" => Curve.Step,
            "in" => In,
            "out" => Out,
            "inout" => InOut,
            "back" => Back,
            var other => throw curve.Mistake($"there is no curve '{other}', only linear, step, in, out, inout, back and four numbers"),
        };
    }
}
