namespace Game.Tests.Battle;

/// <summary>
/// What the player sees on the field from now on, as lines of a <see cref="Ledger"/>: each figure or picture with its animation, how long it
/// was there and where, in metres from the hero's feet at the beginning. Foes and the hero himself are left out unless a test wants them.
/// </summary>
/// <param name="withUnits">Whether the hero's and the foes' own figures count.</param>
internal sealed class FieldStory(Hero hero, bool withUnits = false)
{
    /// <summary>The star-shaped sparks of a hit, whose turn is by chance. The hits are told anyway.</summary>
    public static readonly HashSet<string> Sparks = ["eft_impact_1", "eft_impact_20", "eft_impact_21"];

    private const string Shadow = "ui://EducationOtherUI/shadow";

    private readonly BattleScene scene = hero.battleScene;
    private readonly Vector2 start = hero.footCenter;
    private readonly Dictionary<object, Sight> shown = [];
    private readonly List<Sight> all = [];
    private int frame;

    /// <summary>All figures and pictures so far, and how often each came.</summary>
    public IEnumerable<(string Name, double Count)> Counts =>
        all.CountBy(static sight => sight.Name).Select(static count => (count.Key, (double)count.Value));

    /// <summary>Call it after each frame.</summary>
    public void Look()
    {
        frame++;
        Look(scene.container);
        if (withUnits)
            ReadTexts(hero.mainNode.battleNode);
    }

    /// <summary>What was seen, in the order of its first appearance; the same sight several times is one line.</summary>
    public IEnumerable<string> Lines(double framesPerSecond = 60) =>
        all.GroupBy(sight => sight.Tell(framesPerSecond)).Select(static same => same.Count() == 1 ? same.Key : $"{same.Count()} x {same.Key}");

    private void Look(CCNode node)
    {
        foreach (var child in node.childrenArray.Cast<CCNode>())
        {
            if (!child.visible || child.alpha < 0.05f || child == scene.bgNode || child == scene.fgNode)
                continue;

            if (What(child) is { } what)
                Note(child, what, scene.tf.PointToLocal(child.convertToWorldSpace(Vector2.Zero)) - start);
            Look(child);
        }
    }

    /// <summary>The numbers and words over the units; their places are on the screen, in hundreds of pixels.</summary>
    private void ReadTexts(UIComponent layers)
    {
        foreach (var text in layers.Children.OfType<UIComponent>().SelectMany(static layer => layer.Children).OfType<UIComponent>())
        {
            if (text is { Visible: true, Alpha: > 0.05f } && Reading.Of(text) is { Count: > 0 } words)
                Note(text, $"\"{string.Join(' ', words)}\"", ((text as EducationUI.UnitTextNode)?.PrintedArea.Center ?? text.Position) / 100);
        }
    }

    private string? What(CCNode node) => node switch
    {
        SkeletonAnimation figure when !Sparks.Contains(figure.go.Name)
            && (withUnits || (node.parent as UnitNode)?.unit is not HealthUnit unit || unit.sa != figure) => figure.go.Name,
        CCPicture { frameName: not (null or Shadow) } picture => picture.frameName.Split('/')[^1],
        CCNodeColor => "a shade",
        _ => null,
    };

    private void Note(object node, string name, Vector2 at)
    {
        if (!shown.TryGetValue(node, out var sight) || sight.Last < frame - 1 || sight.Name != name)
            all.Add(shown[node] = sight = new Sight(name, frame, at));
        (sight.Last, sight.To, sight.Top) = (frame, at, Math.Max(sight.Top, at.Y));
        if (node is CCSprite sprite)
            sight.Sizes.Add(sprite.size * sprite.scale * (sprite.mask is { Enabled: true } ? sprite.maskProgress : 1));
        if (node is SkeletonAnimation { state: var state } && state.Track(0) is { } track)
        {
            var motion = state.Track(1) is { } over ? $"{track.Animation}+{over.Animation}" : track.Animation;
            sight.Motions[motion] = sight.Motions.GetValueOrDefault(motion) + 1;
            sight.Scale = MathF.Abs(((SkeletonAnimation)node).scaleY);
            sight.Opacity += state.Opacity;
            sight.Flashes |= state.Renderer?.Whiteness > 0.3f;
        }
    }

    private sealed record Sight(string Name, int First, Vector2 From)
    {
        /// <summary>The frames of each animation, in their order.</summary>
        public OrderedDictionary<string, int> Motions { get; } = [];

        /// <summary>Of a picture, or of the part that its mask shows.</summary>
        public List<Vector2> Sizes { get; } = [];

        /// <summary>Whether it was white for a moment, as who is hit.</summary>
        public bool Flashes { get; set; }

        public float Scale { get; set; } = 1;

        /// <summary>The sum of all frames: less than their number for a figure that fades.</summary>
        public float Opacity { get; set; }

        public int Last { get; set; }

        public Vector2 To { get; set; }

        /// <summary>The greatest height on its way.</summary>
        public float Top { get; set; } = From.Y;

        public string Tell(double framesPerSecond)
        {
            var motions = Motions.Select(motion =>
                Motions.Count == 1 ? $" {motion.Key}" : Say($" {motion.Key} {motion.Value / framesPerSecond:0.0}"));
            var way = Place(From) == Place(To) ? $"at {Place(From)}" : $"from {Place(From)} to {Place(To)}";
            var leap = Top > Math.Max(From.Y, To.Y) + 1 ? Say($", up to {Top:0}") : "";
            var size = Sizes.Count == 0 ? ""
                : Place(Sizes[0]) == Place(Sizes[^1]) ? $", size {Place(Sizes[0])}" : $", size {Place(Sizes[0])} to {Place(Sizes[^1])}";
            var scale = Math.Abs(Scale - 1) < 0.05f ? "" : Say($", scale {Scale:0.0}");
            var opacity = Opacity / Motions.Values.Sum() is > 0 and < 0.95f and var share ? Say($", opacity {share:0.0}") : "";
            var flash = Flashes ? ", flashes" : "";
            return Say($"{Name}{string.Concat(motions)}, {(Last - First + 1) / framesPerSecond:0.0} s {way}{leap}{size}{scale}{opacity}{flash}");
        }

        private static string Say(FormattableString text) => FormattableString.Invariant(text);

        /// <summary>To half a metre, so that a change of the physics' last digits changes nothing.</summary>
        private static string Place(Vector2 at) =>
            Say($"{Math.Round(at.X * 2) / 2 + 0.0:0.#},{Math.Round(at.Y * 2) / 2 + 0.0:0.#}");
    }
}
