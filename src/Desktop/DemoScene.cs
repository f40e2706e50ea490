using System.Collections;
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Figures;
using Engine.Scenes;
using Engine.Window;
using Game.App;

namespace Desktop;

/// <summary>
/// A sun over the ground and fighters who cross it; a tap leaves a ring that burns down.
/// TODO: start scene. It takes this one's place.
/// </summary>
internal static class DemoScene
{
    public const string Name = "Demo";

    private static readonly Color Ink = Color.Parse("1A1614");
    private static readonly Color Paper = Color.Parse("EBDCBD");
    private static readonly Color Seal = Color.Parse("C8321F");

    private static readonly string[] Fighters = ["hero1", "enemy1", "enemy2", "enemy3", "enemy6", "enemy9", "enemy14"];

    public static void Register() => SceneLoader.Register(100, Name, Build);

    private static void Build()
    {
        var rig = BattleCameraRig.Create();
        rig.Camera.ClearColor = Paper;
        var dot = Disc(128);
        Show(dot, "Background", Seal, new Vector2(10.5f, 12), 4.4f);
        var ground = Show(new Sprite(Texture.White, new Rect(0, 0, 1, 1), Vector2.Zero, 1), "Ground", Ink.WithAlpha(0.85f), new Vector2(0, -7.5f), 1);
        ground.Transform.LocalScale = new Vector3(40, 7, 1);
        new SceneObject("Fighters").Add<Arrival>();
        new SceneObject("Taps").Add<Taps>().Dot = dot;
    }

    private static void AddFighter(string key, Vector2 place)
    {
        if (CacheManager.AddSkeletonDataAsset(key) is not { } data)
            return;

        var figure = new SceneObject(key).Add<Skeleton>();
        figure.Data = data;
        figure.Renderer!.SortingLayer = "Unit";
        figure.Transform.Position = place;
        figure.Play(data.Has("walk") ? "walk" : data.Animations.First(), true);
        figure.Owner.Add<Walker>();
    }

    private static SpriteRenderer Show(Sprite sprite, string layer, Color color, Vector2 place, float scale)
    {
        var renderer = new SceneObject().Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        renderer.SortingLayer = layer;
        renderer.Color = color;
        renderer.Transform.Position = place;
        renderer.Transform.LocalScale = new Vector3(scale, scale, 1);
        return renderer;
    }

    private static Sprite Disc(int size)
    {
        var pixels = new Color32[size * size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var distance = (new Vector2(i % size + 0.5f, i / size + 0.5f) - new Vector2(size / 2f)).Length();
            pixels[i] = Color.White.WithAlpha(Math.Clamp(size / 2f - 1 - distance, 0, 1));
        }

        return new Sprite(Texture.FromPixels(size, size, pixels, "disc"));
    }

    /// <summary>The fighters come after the first picture, which shall not wait for them.</summary>
    private sealed class Arrival : Component
    {
        protected override void OnStarted() => StartRoutine(Arrive());

        private static IEnumerator Arrive()
        {
            for (var i = 0; i < Fighters.Length; i++)
            {
                yield return Wait.Real(0.05f);
                AddFighter(Fighters[i], new Vector2(1 + i * 2.3f, -4 + i * 5 % 7 * 0.7f));
            }
        }
    }

    private sealed class Walker : Component
    {
        protected override void OnFrame()
        {
            var place = Transform.Position + new Vector2(1.5f * Time.Delta, 0);
            Transform.Position = place.X > 16.5f ? place with { X = -1.5f } : place;
        }
    }

    private sealed class Taps : Component
    {
        public Sprite Dot { get; set; } = null!;

        protected override void OnFrame()
        {
            foreach (var touch in Input.Touches)
            {
                if (touch.Phase != TouchPhase.Began)
                    continue;

                var place = BattleCameraRig.Current!.Camera.ScreenToWorld(new Vector2(touch.Position.X, Screen.Height - touch.Position.Y));
                var ring = Show(Dot, "GroundEffect", Color.Parse("E2301C"), place, 2.4f);
                ring.MaskInteraction = MaskInteraction.Outside;
                var hole = new SceneObject("Hole", ring.Owner).Add<SpriteMask>();
                hole.Sprite = Dot;
                hole.Owner.Add<GrowingHole>();
            }
        }
    }

    private sealed class GrowingHole : Component
    {
        private float progress;

        protected override void OnFrame()
        {
            progress += Time.Delta;
            Transform.LocalScale = new Vector3(progress, progress, 0);
            if (progress >= 1)
                Owner.Parent!.Destroy();
        }
    }
}
