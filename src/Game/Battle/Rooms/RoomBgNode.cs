namespace Game.Battle;

/// <summary>
/// The background of a place: pictures of ground and scenery, animated figures, or both. When the hero breaks through many
/// floors, each of them registers his passage and shows the hole that he made.
/// </summary>
public class RoomBgNode : UnitNode
{
    public const string template = "RoomBgNode";

    private const float PictureScale = 2;
    private const int FirstPackage = 1;

    private static readonly Vector2 BottomLeft = Vector2.Zero;
    private static readonly Vector2 TopLeft = new(0, 1);

    private ChapterBgConfig? _bgConfig;

    public BattleScene battleScene => unit!.battleScene;

    /// <summary>The place that is shown; null removes it.</summary>
    public ChapterBgConfig? bgConfig
    {
        get => _bgConfig;
        set
        {
            if (_bgConfig == value)
                return;

            removeBg();
            _bgConfig = value;
            addBg();
        }
    }

    public int bgId => _bgConfig?.id ?? 0;

    /// <summary>
    /// Shows only pictures, even if the place has figures: for floors that rush past. Set it before <see cref="bgConfig"/>.
    /// </summary>
    public bool forceSprite { get; set; }

    public List<CCSprite> sprites { get; } = [];

    public List<SkeletonAnimation> skeletons { get; } = [];

    /// <summary>The hole in the floor.</summary>
    public CCSprite? kengSprite { get; private set; }

    public Rect cameraRect { get; set; }

    /// <summary>The lower edge of the ground.</summary>
    public float minY { get; private set; }

    /// <summary>The upper edge of the scenery.</summary>
    public float maxY { get; private set; }

    public RoomBgNodeStatus status { get; private set; }

    private bool HasSprites => bgId >= FirstPackage && (forceSprite || _bgConfig!.type != ChapterBgType.Skeleton);

    private bool HasSkeletons => _bgConfig != null && !forceSprite && _bgConfig.type != ChapterBgType.Sprite;

    private string PackageName => PackageOf(_bgConfig!);

    /// <summary>The package with the pictures of a place.</summary>
    public static string PackageOf(ChapterBgConfig place) => $"EducationBg{place.id}UI";

    public void addBg()
    {
        if (HasSprites)
        {
            CacheManager.AddPackage(PackageName);
            createSprites();
        }

        if (HasSkeletons)
            createBgSkeleton();
    }

    public void removeBg()
    {
        if (HasSprites)
        {
            foreach (var sprite in sprites)
                sprite.removeFromParent();
            sprites.Clear();
            CacheManager.RemovePackage(PackageName);
        }

        if (HasSkeletons)
            removeBgSkeleton();
    }

    public void createSprites()
    {
        if (bgId == 1)
            createBgSprite1();
        else
            createBgSprite();
    }

    public void createBgSkeleton()
    {
        addSkeleton(_bgConfig!.bgAni, SortingLayer.Background, 3);
        addSkeleton(_bgConfig.groundAni, SortingLayer.Background, 2);
        addSkeleton(_bgConfig.effectAni, SortingLayer.UnitEffect, 100);
    }

    public void removeBgSkeleton()
    {
        foreach (var skeleton in skeletons)
            skeleton.removeFromParent();
        skeletons.Clear();
    }

    /// <summary>Shows the hero breaking through the floor at this point.</summary>
    public void createBoom(Vector2 pos)
    {
        kengSprite = CCSprite.sprite("ui://EducationOtherUI/dikeng");
        addChild(kengSprite);
        kengSprite.zLayer = SortingLayer.Ground;
        kengSprite.zOrder = 1;
        kengSprite.xy = pos;

        this.PutFigure("eft_impact_5", pos, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("impact1");
    }

    public void hideBoom()
    {
        if (kengSprite != null)
            INodeAction.fadeOut(kengSprite, 1 / 6f);
    }

    public void removeBoom()
    {
        kengSprite?.removeFromParent();
        kengSprite = null;
    }

    /// <summary>Called while the hero is on his way up through the floors.</summary>
    /// <param name="heroPos">His place in the field.</param>
    public void updateHeroBreakthrough(Vector2 heroPos)
    {
        var floor = unit!.node.y + y;
        var isAbove = heroPos.Y > floor && heroPos.Y < floor + maxY;
        switch (status)
        {
            case RoomBgNodeStatus.None when heroPos.Y < floor + minY:
                status = RoomBgNodeStatus.Prepare;
                break;
            case RoomBgNodeStatus.Prepare when heroPos.Y > floor + minY && heroPos.Y <= floor:
                status = RoomBgNodeStatus.Stay;
                break;
            case RoomBgNodeStatus.Prepare when isAbove: // he passed the ground within one frame
                status = RoomBgNodeStatus.Over;
                break;
            case RoomBgNodeStatus.Stay when isAbove:
                createBoom(new Vector2(heroPos.X, 0));
                status = RoomBgNodeStatus.Over;
                break;
        }
    }

    /// <summary>Removes everything, so that the node can be used again.</summary>
    protected override void Reset()
    {
        bgConfig = null;
        forceSprite = false;
        kengSprite = null;
        status = RoomBgNodeStatus.None;
        minY = maxY = 0;
        unit = null;
        base.Reset();
    }

    private void createBgSprite()
    {
        var bottom = cameraRect.Y;
        var scenery = addSprite("SceneBg", BottomLeft, bottom + 3.1f, SortingLayer.Background, 1);
        var ground = addSprite("GroundBg", TopLeft, bottom + 3.3f, SortingLayer.Background, 0);
        Measure(scenery, ground);
    }

    /// <summary>Creates the pictures. The first place also has a foreground, behind which the units fight.</summary>
    private void createBgSprite1()
    {
        var bottom = cameraRect.Y;
        var scenery = addSprite("SceneBg2", BottomLeft, bottom + 9.56f, SortingLayer.Background, 0);
        addSprite("SceneBg1", BottomLeft, bottom, SortingLayer.Ground, -1); // beneath the circles and cracks, which have 0
        var ground = addSprite("GroundBg", TopLeft, bottom + 3, SortingLayer.Foreground, 0);
        Measure(scenery, ground);
    }

    private CCSprite addSprite(string picture, Vector2 anchor, float y, string layer, int order)
    {
        var sprite = CCSprite.sprite($"ui://{PackageName}/{picture}");
        addChild(sprite, layer, order);
        sprite.anchorPoint = anchor;
        sprite.scale = PictureScale;
        sprite.xy = new Vector2(0, y);
        sprites.Add(sprite);
        return sprite;
    }

    /// <summary>Calculates how high above this place the next one lies.</summary>
    private void Measure(CCSprite scenery, CCSprite ground)
    {
        maxY = scenery.y + scenery.height * PictureScale;
        minY = ground.y - ground.height * PictureScale;
        size = new Vector2(sprites.Max(static sprite => sprite.width) * PictureScale, maxY - minY);
    }

    private void addSkeleton(string animation, string layer, int order)
    {
        var middle = new Vector2((cameraRect.X + cameraRect.Width) / 2, 0);
        if (animation.Length == 0 || this.PutFigure(_bgConfig!.sa, middle, layer, order) is not { } skeleton)
            return;

        skeleton.setAnimation(animation, true);
        skeletons.Add(skeleton);
    }
}

/// <summary>The hero's progress through a floor during a breakthrough.</summary>
public enum RoomBgNodeStatus
{
    None = 0,

    /// <summary>The hero is below the floor.</summary>
    Prepare = 1,

    /// <summary>The hero is inside the floor's ground.</summary>
    Stay = 2,

    /// <summary>The hero has come out on top.</summary>
    Over = 3,
}

/// <summary>Kinds of background changes: to the next stage, up through many floors, or back down.</summary>
public enum RoomBgStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    Over = 4,
    BreakthroughPrepare = 5,
    BreakthroughStay = 6,
    BreakthroughOver = 7,
    ResetPrepare = 8,
    Reset = 9,
    ResetOver = 10,
}
