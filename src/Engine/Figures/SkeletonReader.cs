using System.Numerics;
using Engine.Tweens;

namespace Engine.Figures;

/// <summary>
/// A picture of a figure: its position on the texture in pixels, and the rectangle around its joint in authored pixels, y up.
/// </summary>
internal readonly record struct FigurePicture(Rect Pixels, Rect Area);

/// <summary>Finds the picture of a named group; returns null and reports the mistake if there is none.</summary>
internal delegate FigurePicture? PictureFinder(string group, bool additive, PlacedJson place);

/// <summary>
/// Reads the file of a figure. A part with a mistake is reported and left out, so that all mistakes are found at once and none
/// costs the whole figure.
/// </summary>
internal sealed class SkeletonReader
{
    private const float PixelsPerUnit = 100;

    private readonly SkeletonData data;
    private readonly PictureFinder findPicture;
    private readonly Action<ContentException> report;
    private readonly List<BoneData> bones = [];
    private readonly List<SlotData> slots = [];
    private readonly Vector2 textureSize;

    private SkeletonReader(string key, Vector2 textureSize, PictureFinder findPicture, Action<ContentException> report)
    {
        data = new SkeletonData(key);
        this.textureSize = textureSize;
        this.findPicture = findPicture;
        this.report = report;
    }

    public static SkeletonData Read(
        string key, PlacedJson file, Vector2 textureSize, PictureFinder findPicture, Action<ContentException> report)
    {
        var reader = new SkeletonReader(key, textureSize, findPicture, report);
        reader.Try(() => reader.ReadAll(file));
        return reader.data;
    }

    private void ReadAll(PlacedJson file)
    {
        file.AllowOnly("bones", "slots", "animations", "aliases", "detail", "pictures", "lights");
        if (file["bones"] is { } boneList)
        {
            foreach (var (name, bone) in boneList.Fields)
                Try(() => BoneOf(name, bone, boneList, []));
        }

        foreach (var slot in file["slots"]?.Items ?? [])
            Try(() => ReadSlot(slot));
        data.Bones = bones.ToArray();
        data.Slots = slots.ToArray();
        foreach (var (name, animation) in file["animations"]?.Fields ?? [])
            Try(() => ReadAnimation(name, animation));
        foreach (var (name, _) in file["aliases"]?.Fields ?? [])
            Try(() => ReadAlias(name, file["aliases"]!));
    }

    /// <summary>Adds a bone after its parents, whatever their order in the file.</summary>
    private int BoneOf(string name, PlacedJson? bone, PlacedJson all, List<string> below)
    {
        var known = bones.FindIndex(one => one.Name == name);
        if (known >= 0)
            return known;

        bone!.AllowOnly("on", "at", "turn", "scale");
        var parent = -1;
        if (bone["on"] is { IsNull: false } on)
        {
            below.Add(name);
            if (all[on.AsText()] is not { } parentBone)
                throw on.Mistake($"there is no bone '{on.AsText()}'");
            if (below.Contains(on.AsText()))
                throw on.Mistake($"the bone '{name}' hangs on itself");
            parent = BoneOf(on.AsText(), parentBone, all, below);
        }

        bones.Add(new BoneData(name, parent, PointOf(bone["at"]) / PixelsPerUnit, bone["turn"]?.AsNumber() ?? 0, ScaleOf(bone["scale"])));
        return bones.Count - 1;
    }

    private void ReadSlot(PlacedJson slot)
    {
        var name = slot.IsText ? slot.AsText() : slot["name"]?.AsText() ?? throw slot.Mistake("a slot needs a name");
        if (slots.Exists(one => one.Name == name))
            throw slot.Mistake($"there are two slots '{name}'");

        var bone = bones.FindIndex(one => one.Name == (slot["on"]?.AsText() ?? name));
        if (bone < 0 && slot["on"] is { } on)
            throw on.Mistake($"there is no bone '{on.AsText()}'");
        if (bone < 0)
        {
            bone = bones.Count;
            bones.Add(new BoneData(name, -1, Vector2.Zero, 0, Vector2.One));
        }

        var additive = false;
        var attachments = new List<Attachment>();
        if (slot.IsText)
        {
            AddAttachment(name, slot);
        }
        else
        {
            additive = slot["blend"]?.AsText() switch
            {
                null or "normal" => false,
                "additive" => true,
                var other => throw slot["blend"]!.Mistake($"there is no blend '{other}', only normal and additive"),
            };
            if (slot["pictures"] is { } pictures)
            {
                slot.AllowOnly("name", "on", "pictures", "show", "color", "blend");
                foreach (var (picture, value) in pictures.Fields)
                    Try(() => AddAttachment(picture, value));
            }
            else
            {
                slot.AllowOnly("name", "on", "group", "at", "turn", "scale", "box", "show", "color", "blend");
                AddAttachment(name, slot);
            }
        }

        var rest = attachments.FirstOrDefault() is { IsBox: false } first ? first : null;
        if (slot["show"] is { } show)
            rest = show.IsNull
                ? null
                : attachments.Find(one => one.Name == show.AsText())
                    ?? throw show.Mistake($"nothing called '{show.AsText()}' hangs on '{name}'");
        slots.Add(new SlotData(name, bone, slot["color"]?.AsColor() ?? Color.White, attachments.ToArray(), rest));

        void AddAttachment(string attachment, PlacedJson value) => attachments.Add(AttachmentOf(attachment, value, additive));
    }

    private Attachment AttachmentOf(string name, PlacedJson value, bool additive)
    {
        var place = Matrix3x2.Identity;
        var group = value.IsText ? value.AsText() : name;
        if (value.IsObject)
        {
            var (sin, cos) = MathF.SinCos((value["turn"]?.AsNumber() ?? 0) * (MathF.PI / 180));
            var scale = ScaleOf(value["scale"]);
            var at = PointOf(value["at"]);
            place = new Matrix3x2(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, at.X, at.Y);
            if (value["box"] is { } box)
            {
                var size = box.AsPoint();
                return new Attachment(name, true, CornersOf(new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y)), []);
            }

            group = value["group"]?.AsText() ?? name;
        }

        if (findPicture(group, additive, value) is not { } picture)
            return new Attachment(name, false, CornersOf(default), []);

        var pixels = picture.Pixels;
        var low = new Vector2(pixels.X, textureSize.Y - pixels.FarY) / textureSize;
        var high = new Vector2(pixels.Right, textureSize.Y - pixels.Y) / textureSize;
        return new Attachment(name, false, CornersOf(picture.Area), [low, new(high.X, low.Y), high, new(low.X, high.Y)]);

        Vector2[] CornersOf(Rect area)
        {
            Vector2[] corners = [new(area.X, area.Y), new(area.Right, area.Y), new(area.Right, area.FarY), new(area.X, area.FarY)];
            for (var i = 0; i < 4; i++)
                corners[i] = Vector2.Transform(corners[i], place) / PixelsPerUnit;
            return corners;
        }
    }

    private void ReadAnimation(string name, PlacedJson file)
    {
        if (!file.IsObject)
            throw file.Mistake($"the animation '{name}' is no {{ }}");

        var animation = new Animation(name);
        var usual = file["curve"] is { } curve ? CurveOf(curve) : Curve.Linear;
        var end = 0f;
        foreach (var (part, value) in file.Fields)
        {
            Try(() =>
            {
                switch (part)
                {
                    case "curve" or "duration": break;
                    case "events": ReadEvents(value); break;
                    case "order": ReadOrder(value); break;
                    default: ReadPart(part, value); break;
                }
            });
        }

        animation.Duration = file["duration"]?.AsNumber() ?? end;
        if (animation.Duration is < 0 or > 0 and < 0.001f)
            throw (file["duration"] ?? file)
                .Mistake("an animation lasts a thousandth of a second at least, or nothing at all for a single pose");

        data.Add(name, animation);

        void ReadPart(string part, PlacedJson lines)
        {
            var bone = bones.FindIndex(one => one.Name == part);
            var slot = slots.FindIndex(one => one.Name == part);
            if (bone < 0 && slot < 0)
                throw lines.Mistake($"there is no bone or slot '{part}'");

            lines.AllowOnly("move", "turn", "scale", "show", "color", "alpha");
            foreach (var (kind, keys) in lines.Fields)
                Try(() => ReadLine(part, kind, keys, bone, slot));
        }

        void ReadLine(string part, string kind, PlacedJson keys, int bone, int slot)
        {
            var needed = kind is "move" or "turn" or "scale" ? bone : slot;
            if (needed < 0)
                throw keys.Mistake(bone < 0 ? $"'{part}' is no bone and can't '{kind}'" : $"'{part}' is no slot and has no '{kind}'");

            switch (kind)
            {
                case "move": animation.Bones.Add(new BoneLine(bone, BoneMotion.Move, KeysOf(keys, 2, 2, Vector4.Zero))); break;
                case "turn": animation.Bones.Add(new BoneLine(bone, BoneMotion.Turn, KeysOf(keys, 1, 1, Vector4.Zero))); break;
                case "scale": animation.Bones.Add(new BoneLine(bone, BoneMotion.Scale, KeysOf(keys, 1, 2, Vector4.One))); break;
                case "alpha": animation.Colors.Add(new ColorLine(slot, true, KeysOf(keys, 1, 1, new Vector4(slots[slot].Color.A)))); break;
                case "color": animation.Colors.Insert(0, new ColorLine(slot, false, KeysOf(keys, 0, 0, ToVector(slots[slot].Color)))); break;
                case "show": animation.Shown.Add(new ShowLine(slot, ShownOf(keys, slots[slot]))); break;
            }
        }

        // Each key is [time, value..., curve]; a colour is one text, everything else one or two numbers.
        Keys KeysOf(PlacedJson keys, int fewest, int most, Vector4 atRest)
        {
            var times = new List<float>();
            var values = new List<Vector4>();
            var curves = new List<Curve>();
            foreach (var key in InOrder(keys))
            {
                var time = key.Items[0].AsNumber();
                if (times.Count == 0 && time > 0)
                    Add(0, atRest, usual);
                var numbers = 0;
                while (1 + numbers < key.Items.Count && key.Items[1 + numbers].IsNumber)
                    numbers++;
                if (numbers < fewest || numbers > most)
                    throw key.Mistake($"a key is [time, {(most == 0 ? "colour" : most == 1 ? "value" : fewest == most ? "x, y" : "size or x, y")}, curve]");

                var next = most == 0 ? 2 : 1 + numbers;
                var value = most == 0 ? ToVector(ItemOf(key, 1).AsColor()) : new Vector4(key.Items[1].AsNumber());
                if (numbers == 2)
                    value.Y = key.Items[2].AsNumber();
                if (fewest == 2)
                    value /= PixelsPerUnit;
                if (key.Items.Count > next + 1)
                    throw key.Mistake("there is something left over at the end of this key");
                Add(time, value, key.Items.Count > next ? CurveOf(key.Items[next]) : usual);
            }

            return new Keys(times.ToArray(), values.ToArray(), curves.ToArray());

            void Add(float time, Vector4 value, Curve way)
            {
                times.Add(time);
                values.Add(value);
                curves.Add(way);
            }
        }

        (float, Attachment?)[] ShownOf(PlacedJson keys, SlotData slot) => InOrder(keys).Select(key =>
        {
            var shown = ItemOf(key, 1);
            var attachment = shown.IsNull || shown.AsText() == "" ? null : slot.Find(shown.AsText());
            if (attachment == null && !shown.IsNull && shown.AsText() != "")
                throw shown.Mistake($"nothing called '{shown.AsText()}' hangs on '{slot.Name}'");
            return (key.Items[0].AsNumber(), attachment);
        }).ToArray();

        void ReadEvents(PlacedJson keys)
        {
            foreach (var key in InOrder(keys))
                animation.Events.Add((key.Items[0].AsNumber(), new AnimationEvent(ItemOf(key, 1).AsText(), key.Items.Count > 2 ? key.Items[2].AsText() : null)));
        }

        void ReadOrder(PlacedJson keys)
        {
            foreach (var key in InOrder(keys))
                animation.Orders.Add((key.Items[0].AsNumber(), DrawOrder.Read(ItemOf(key, 1), slots)));
        }

        IEnumerable<PlacedJson> InOrder(PlacedJson keys)
        {
            if (!keys.IsList)
                throw keys.Mistake("a list of keys [[time, ...], ...] is wanted here");

            var last = 0f;
            foreach (var key in keys.Items)
            {
                var time = ItemOf(key, 0).AsNumber();
                if (time < last)
                    throw key.Mistake($"this key at {time} comes after one at {last}");

                last = time;
                end = Math.Max(end, time);
                yield return key;
            }
        }
    }

    private void ReadAlias(string name, PlacedJson aliases)
    {
        var target = aliases[name]!;
        var animation = data.Find(target.AsText());
        for (var steps = 0; animation == null && steps < aliases.Fields.Count && aliases[target.AsText()] is { } further; steps++)
        {
            target = further;
            animation = data.Find(target.AsText());
        }

        if (animation == null)
            throw aliases[name]!.Mistake($"there is no animation '{target.AsText()}' for '{name}' to stand for");
        if (!data.Has(name))
            data.Add(name, animation);
    }

    private static PlacedJson ItemOf(PlacedJson key, int index) =>
        key.IsList && index < key.Items.Count ? key.Items[index] : throw key.Mistake("a key is [time, value, ...]");

    private static Vector2 PointOf(PlacedJson? point) => point?.AsPoint() ?? Vector2.Zero;

    private static Vector2 ScaleOf(PlacedJson? scale) => scale switch
    {
        null => Vector2.One,
        { IsNumber: true } => new Vector2(scale.AsNumber()),
        _ => scale.AsPoint(),
    };

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    private static Curve CurveOf(PlacedJson curve)
    {
        if (curve is { IsList: true, Items.Count: 4 })
        {
            var points = curve.Items.ConvertAll(point => point.AsNumber());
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

    private static readonly Curve In = new(Ease.InQuad);
    private static readonly Curve Out = new(Ease.OutQuad);
    private static readonly Curve InOut = new(Ease.InOutSine);
    private static readonly Curve Back = new(Ease.OutBack);

    private void Try(Action step)
    {
        try
        {
            step();
        }
        catch (ContentException mistake)
        {
            report(mistake);
        }
    }
}
