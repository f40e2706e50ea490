/*
 * Builds a battle scene wholly in code and keeps it moving as a load for benchmarks. Build resets
 * the loop, sets which layers collide and adds the component, whose OnCreated fills the scene;
 * then Build hangs the camera's followers on the movers made there. From then on OnFixedStep moves
 * fighters and bullets and resizes strike boxes, while OnFrame resizes the masks. Places come from
 * a mover's number and the static Step through PlaceOf, without chance, so the same step gives the
 * same places.
 */
using System.Numerics;
using System.Text;
using Engine;
using Engine.Collision;
using Engine.Drawing;
using Engine.Figures;
using Engine.Scenes;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// The largest battle we plan for: 60 fighters, 200 bullets, 300 figures, 50 warning areas, 1,500 objects, 600 colliders and 500
/// who follow the camera, at double speed.
/// </summary>
internal sealed class BattleLoad : Component
{
    /// <summary>
    /// The counts add up to the totals in the summary: 3 × 60 + 2 × 200 + 20 = 600 colliders, 60 +
    /// 200 + 40 = 300 figures and 5 × 60 + 3 × 200 + 40 + 3 × 50 + 410 = 1,500 objects. Changing a
    /// count, or what OnCreated hangs on an object, shifts these sums.
    /// </summary>
    public const int Units = 60;
    public const int Bullets = 200;
    public const int Effects = 40;
    public const int Warnings = 50;
    public const int Scenery = 410;
    public const int Pillars = 20;
    public const int Followers = 500;

    private const int Foe = 12;
    private const int HeroBullet = 13;
    private const int Edge = 17;

    /// <summary>
    /// The index here is the number that PlaceOf takes: fighters are 0 to 59, bullets 60 to 259.
    /// OnCreated has to add them in that order.
    /// </summary>
    private readonly List<Transform> movers = [];
    private readonly List<PolygonCollider> strikes = [];
    private readonly List<Transform> holes = [];
    private Vector2 sum;

    public static SkeletonData Figure { get; } = MakeFigure();

    public static Sprite Picture { get; } = MakePicture();

    public static int Step { get; private set; }

    /// <summary>Where each fighter, and after them each bullet, is in that step.</summary>
    public static Vector2 PlaceOf(int mover, int step) => mover < Units
        ? new Vector2(2 + mover * 0.55f + MathF.Sin(step * 0.02f + mover) * 0.5f, mover * 7 % 5 - 2 + MathF.Cos(step * 0.03f + mover) * 0.4f)
        : new Vector2((mover * 1.7f + step * 0.15f) % 36, mover * 3 % 7 * 0.8f - 2);

    public static void Build()
    {
        Step = 0;
        GameLoop.Reset();
        Time.Scale = 2;
        for (var layer = 8; layer < 20; layer++)
        {
            // Starting at layer brings up a pair once, lower number first. So Foe, the lowest of
            // the three, must stand first in both pairs that may collide.
            for (var other = layer; other < 20; other++)
                Physics.SetLayerCollision(layer, other, (layer, other) is (Foe, HeroBullet) or (Foe, Edge));
        }

        var battle = new SceneObject("battle").Add<BattleLoad>();
        Physics.Space = battle.Transform;
        var rig = BattleCameraRig.Create();
        // Needs movers to be filled by the time Add returns, or the remainder by a count of 0
        // would throw. With 260 movers, the first 240 are followed twice and the other 20 once.
        for (var i = 0; i < Followers; i++)
        {
            var followed = battle.movers[i % battle.movers.Count];
            rig.Updated += () => battle.sum += rig.Camera.WorldToScreen(followed.Position);
        }
    }

    protected internal override int PassOrder => 0;

    protected override void OnCreated()
    {
        for (var i = 0; i < Units; i++)
        {
            var unit = Mover(i, Foe);
            unit.Add<SortingGroup>().SortingLayer = "Unit";
            Box(Child(unit), 1.6f, 2.4f);
            var feet = Child(unit).Add<CapsuleCollider>();
            feet.Size = new Vector2(0.96f, 0.24f);
            strikes.Add(Box(unit, 1, 0.6f));
            Play(Child(unit), "Unit", i);
            Show(Child(unit), "Ground");
        }

        for (var i = 0; i < Bullets; i++)
        {
            var bullet = Mover(Units + i, HeroBullet);
            Box(bullet, 0.8f, 0.4f);
            Box(Child(bullet), 0.5f, 0.5f);
            Play(Child(bullet), "Bullet", i);
        }

        // These numbers are below Units, so effects and warnings stand where the fighters with the
        // same numbers start, and stay there.
        for (var i = 0; i < Effects; i++)
            Play(Child(Owner, PlaceOf(i, 0)), "UnitEffect", i);
        for (var i = 0; i < Warnings; i++)
        {
            Show(Child(Owner, PlaceOf(i, 0)), "Ground").SortingOrder = 1000;
            var bar = Show(Child(Owner, PlaceOf(i, 0)), "Ground");
            bar.SortingOrder = 1001;
            // The bar shows only within its mask, so OnFrame changes how much is seen by scaling
            // the mask alone.
            bar.MaskInteraction = MaskInteraction.Inside;
            var mask = Child(bar.Owner).Add<SpriteMask>();
            mask.Sprite = Picture;
            holes.Add(mask.Transform);
        }

        for (var i = 0; i < Scenery; i++)
        {
            // A grid of 41 columns and 10 rows; the whole-number division picks the row. Plant 100
            // is in column 18 of row 2, at (16.2, -3).
            var plant = Child(Owner, new Vector2(i % 41 * 0.9f, i / 41 * 1.5f - 6));
            Show(plant, "Decoration");
            if (i >= Pillars)
                continue;

            plant.Layer = Edge;
            Box(plant, 0.3f, 0.3f).IsTrigger = false;
        }
    }

    protected override void OnFixedStep()
    {
        Step++;
        for (var i = 0; i < movers.Count; i++)
            movers[i].LocalPosition = new Vector3(PlaceOf(i, Step), 0);
        // A third of the strike boxes change shape in a step, in turn. Step 4 starts at 1 and
        // gives boxes 1, 4, 7 and so on a width of 1.2.
        for (var i = Step % 3; i < strikes.Count; i += 3)
            strikes[i].SetBox(0.8f + Step % 5 * 0.1f, 0.6f);
    }

    protected override void OnFrame()
    {
        foreach (var hole in holes)
            hole.LocalScale = new Vector3(Step % 100 / 100f, 1, 0);
    }

    private static SceneObject Child(SceneObject parent, Vector2 place = default)
    {
        // The layer is copied once, at creation. A parent whose layer changes later leaves its
        // children on the old one.
        var child = new SceneObject("", parent) { Layer = parent.Layer };
        child.Transform.LocalPosition = new Vector3(place, 0);
        return child;
    }

    private static PolygonCollider Box(SceneObject owner, float width, float height)
    {
        var box = owner.Add<PolygonCollider>();
        box.SetBox(width, height);
        box.IsTrigger = true;
        return box;
    }

    private static void Play(SceneObject owner, string layer, int startAt)
    {
        var figure = owner.Add<Skeleton>();
        figure.Data = Figure;
        figure.Renderer!.SortingLayer = layer;
        // Spreads the figures over ten starting points from 0 to 0.63, before the clip's last key
        // at 0.8, so that they don't move in step.
        figure.Play("walk", true, startAt: startAt % 10 * 0.07f);
    }

    private static SpriteRenderer Show(SceneObject owner, string layer)
    {
        var renderer = owner.Add<SpriteRenderer>();
        renderer.Sprite = Picture;
        renderer.SortingLayer = layer;
        return renderer;
    }

    private static Sprite MakePicture()
    {
        var pixels = new Color32[128 * 64];
        Array.Fill(pixels, new Color32(200, 50, 30));
        return new Sprite(Texture.FromPixels(128, 64, pixels));
    }

    /// <summary>A body of twelve parts on twelve bones that all swing.</summary>
    private static SkeletonData MakeFigure()
    {
        const int parts = 12;
        var (bones, slots, keys, pictures) = (new StringBuilder(), new StringBuilder(), new StringBuilder(), new StringBuilder());
        for (var i = 0; i < parts; i++)
        {
            var comma = i == 0 ? "" : ",";
            // The first four bones have no parent and the others hang on the one four before,
            // which makes four chains of three, such as b1, b5, b9.
            var joint = i < 4 ? "" : $"\"on\":\"b{i - 4}\",";
            bones.Append($$"""{{comma}}"b{{i}}":{ {{joint}}"at":[{{i * 5}},{{i * 20}}] } """);
            slots.Append($$"""{{comma}}{"name":"b{{i}}","pictures":{"p":"p"} }""");
            // The turn goes one way and then as far the other: b2 has -20, then 20. For b6 both
            // are 0, so only its move keys stir it.
            keys.Append($$"""{{comma}}"b{{i}}":{"turn":[[0,0],[0.2,{{i * 5 - 30}}],[0.5,{{30 - i * 5}}],[0.8,0]],"move":[[0,0,0],[0.4,5,{{i}}],[0.8,0,0]] }""");
        }

        pictures.Append("\"p\":[0,0,64,64,-32,-32,64,64]");
        var description = $$"""{"bones":{ {{bones}} },"slots":[{{slots}}],"animations":{"walk":{ {{keys}} } },"pictures":{ {{pictures}} } }""";
        var sheet = new Color32[256 * 256];
        Array.Fill(sheet, new Color32(30, 25, 20));
        using var png = Texture.FromPixels(256, 256, sheet).Image.Encode(SKEncodedImageFormat.Png, 50);
        return SkeletonPack.Read("fighter", SkeletonPack.Write(PlacedJson.Parse(description, "fighter"), png.AsSpan()));
    }

    private SceneObject Mover(int number, int layer)
    {
        var mover = Child(Owner, PlaceOf(number, 0));
        // Set before the caller adds children, since Child hands this layer on to them.
        mover.Layer = layer;
        mover.Add<Body>().FreezeRotation = true;
        movers.Add(mover.Transform);
        return mover;
    }
}
