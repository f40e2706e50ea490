/*
 * Builds a SkeletonData from the description of a figure, which SkeletonPack then stores in binary
 * form. ReadAll takes bones, slots, animations and aliases in this order, since each section
 * refers to the ones before it. Bones and slots gather in lists, where a slot may still add a bone
 * of its own, and go to the data as arrays before the first animation is read. Try wraps each part
 * and is nested, so a mistake costs only the innermost part around it. Positions and corners
 * change from authored pixels to units here, while the caller's delegate finds the pictures.
 */
using System.Numerics;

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
    /// <summary>
    /// A position of 250 authored pixels becomes 2.5 units. AnimationReader receives the same
    /// number, so that animations and rest pose agree.
    /// </summary>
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
        // A ContentException that no inner Try catches ends ReadAll, and the figure comes back
        // with whatever it had by then, at worst empty.
        reader.Try(() => reader.ReadAll(file));
        return reader.data;
    }

    private void ReadAll(PlacedJson file)
    {
        file.AllowOnly("bones", "slots", "animations", "aliases", "detail", "pictures", "lights");
        if (file["bones"] is { } boneList)
        {
            // Each bone starts with an empty list of its own for finding circles. A bone that was
            // already added as somebody's parent is just found again.
            foreach (var (name, bone) in boneList.Fields)
                Try(() => BoneOf(name, bone, boneList, []));
        }

        foreach (var slot in file["slots"]?.Items ?? [])
            Try(() => ReadSlot(slot));
        // Has to wait for the slots, which may add bones, and to precede the animations, whose
        // reader works on this data.
        data.Bones = bones.ToArray();
        data.Slots = slots.ToArray();
        foreach (var (name, animation) in file["animations"]?.Fields ?? [])
            Try(() => data.Add(name, new AnimationReader(name, data, PixelsPerUnit, Try).Read(animation)));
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
            // Holds the names on the way from the first bone to its parents. If a hangs on b and b
            // on a, the list is a, b when a comes up again, which ends the recursion with a
            // mistake. A mistake in a parent also passes through here, so its children are left
            // out with it.
            below.Add(name);
            if (all[on.AsText()] is not { } parentBone)
                throw on.Mistake($"there is no bone '{on.AsText()}'");
            if (below.Contains(on.AsText()))
                throw on.Mistake($"the bone '{name}' hangs on itself");
            parent = BoneOf(on.AsText(), parentBone, all, below);
        }

        // The parent is in the list by now, so its index is lower than this bone's, as
        // SkeletonCodec and Skeleton require. If the file lists a hand before its arm, the arm
        // gets 0 and the hand 1.
        bones.Add(new BoneData(name, parent, PointOf(bone["at"]) / PixelsPerUnit, bone["turn"]?.AsNumber() ?? 0, ScaleOf(bone["scale"])));
        return bones.Count - 1;
    }

    private void ReadSlot(PlacedJson slot)
    {
        // A slot that is mere text uses that text as its name, as its bone unless there is none of
        // that name, and as the group of its picture.
        var name = slot.IsText ? slot.AsText() : slot["name"]?.AsText() ?? throw slot.Mistake("a slot needs a name");
        if (slots.Exists(one => one.Name == name))
            throw slot.Mistake($"there are two slots '{name}'");

        var bone = bones.FindIndex(one => one.Name == (slot["on"]?.AsText() ?? name));
        if (bone < 0 && slot["on"] is { } on)
            throw on.Mistake($"there is no bone '{on.AsText()}'");
        // Only a slot without "on" gets here: it receives a root bone of its own name at the
        // figure's foot point, which animations can then move.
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
            // The blend is not kept in the slot. It only tells findPicture where to look, and the
            // glow itself comes from the pixels of the pictures found there.
            additive = slot["blend"]?.AsText() switch
            {
                null or "normal" => false,
                "additive" => true,
                var other => throw slot["blend"]!.Mistake($"there is no blend '{other}', only normal and additive"),
            };
            if (slot["pictures"] is { } pictures)
            {
                slot.AllowOnly("name", "on", "pictures", "show", "color", "blend");
                // A picture with a mistake is left out alone; the slot keeps the others.
                foreach (var (picture, value) in pictures.Fields)
                    Try(() => AddAttachment(picture, value));
            }
            else
            {
                slot.AllowOnly("name", "on", "group", "at", "turn", "scale", "box", "show", "color", "blend");
                AddAttachment(name, slot);
            }
        }

        // Without "show" the first attachment is seen at rest, but if that is a hit box the slot
        // starts empty, even if pictures follow. A "show" of null empties it on purpose, and a
        // name may choose any attachment, boxes included.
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
            // Scales first, then turns, then moves. With scale (2, 1), turn 90 and at (10, 0), the
            // point (1, 0) goes to (2, 0), (0, 2) and (10, 2), which CornersOf stores as (0.1,
            // 0.02).
            place = new Matrix3x2(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, at.X, at.Y);
            if (value["box"] is { } box)
            {
                var size = box.AsPoint();
                return new Attachment(name, true, CornersOf(new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y)), []);
            }

            group = value["group"]?.AsText() ?? name;
        }

        // The attachment stays without its picture, with all corners on one point, so that "show"
        // can still find its name.
        if (findPicture(group, additive, value) is not { } picture)
            return new Attachment(name, false, CornersOf(default), []);

        var pixels = picture.Pixels;
        // Pixels count from the top and texture positions from the bottom. On a texture of 200 by
        // 100, a picture at (20, 10) of size 40 by 30 gets low (0.1, 0.6) and high (0.3, 0.9). The
        // four points below go round in the same order as those of CornersOf.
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

    private void ReadAlias(string name, PlacedJson aliases)
    {
        var target = aliases[name]!;
        var animation = data.Find(target.AsText());
        // Follows aliases of aliases: with "run" for "jog" and "jog" for "walk", "run" finds
        // "walk" after one step. The limit on the steps ends a circle, which then counts as a
        // missing animation.
        for (var steps = 0; animation == null && steps < aliases.Fields.Count && aliases[target.AsText()] is { } further; steps++)
        {
            target = further;
            animation = data.Find(target.AsText());
        }

        if (animation == null)
            throw aliases[name]!.Mistake($"there is no animation '{target.AsText()}' for '{name}' to stand for");
        // An animation of the same name goes before the alias. Otherwise both names share one
        // object, which SkeletonCodec stores only once.
        if (!data.Has(name))
            data.Add(name, animation);
    }

    private static Vector2 PointOf(PlacedJson? point) => point?.AsPoint() ?? Vector2.Zero;

    /// <summary>
    /// A single number scales both axes alike, and a missing scale changes nothing.
    /// </summary>
    private static Vector2 ScaleOf(PlacedJson? scale) => scale switch
    {
        null => Vector2.One,
        { IsNumber: true } => new Vector2(scale.AsNumber()),
        _ => scale.AsPoint(),
    };

    /// <summary>
    /// Catches mistakes in the content only; any other exception reaches the caller of Read.
    /// </summary>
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
