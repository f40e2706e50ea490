namespace Game.Battle;

/// <summary>
/// The base of the hero's skill bullets. They play their own animations and remove what they have added to the field.
/// </summary>
public abstract class HeroSkillBullet : Bullet
{
    private const int RangeOrder = 1000;
    private const float BesideSource = 1.5f;

    /// <summary>From this many shots in the field on, further ones are faint and leave no marks on the ground: the fighters come first.</summary>
    private const int ManyShots = 3;

    private const float FaintOpacity = 0.6f;

    /// <summary>The slots of the hero's shots (content/skeletons/shared/motion_*) that only add to the effect.</summary>
    private static readonly string[] Flourishes = ["beam", "disc", "ring", "bit0", "bit1", "bit2"];

    private Scope? scope;

    /// <summary>Lets a search for targets also return foes who cannot be found at the moment.</summary>
    internal static IgnoreObject AnyFoe { get; } = new(ignoreCanBeFind: true);

    protected override bool playsAtOnce => false;

    protected override bool needAnimationEvent => true;

    /// <summary>Cleared when the bullet leaves the field.</summary>
    protected Scope Scope => scope ??= new Scope();

    protected Hero? SourceHero => instanceData.sourceUnit as Hero;

    /// <summary>The shot's target, as long as it is in the field.</summary>
    protected Unit? LiveTarget => instanceData.targetUnit is { active: true } target ? target : null;

    /// <summary>1 when the shooter faces right, else -1.</summary>
    protected int SourceFacing => sourceUnit.scaleX > 0 ? 1 : -1;

    /// <summary>Called at each "event.atk.trigger" of the bullet's animation.</summary>
    protected virtual void OnStrike() { }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat)
            OnStrike();
    }

    protected override void popNode()
    {
        base.popNode();
        if (sa != null && ShotsInField() >= ManyShots)
            ShowLess(sa);
    }

    protected override void pushExtraParts(bool dispose)
    {
        scope?.Clear();
        base.pushExtraParts(dispose);
    }

    /// <summary>Plays an animation once and sets the clock to its length.</summary>
    protected void Play(string? animation) => Clock.Start(playAnime(animation ?? "", false));

    /// <summary>Adds a second figure, which is removed with the bullet.</summary>
    /// <param name="parent">The node to add it to; null for the bullet's own.</param>
    protected SkeletonAnimation? AddFigure(string key, string layer, float scale = 1, INode? parent = null, int order = 0)
    {
        if ((parent ?? node).PutFigure(key, Vector2.Zero, layer, order, scale: scale) is not { } figure)
            return null;

        Scope.Defer(figure.removeFromParent);
        return figure;
    }

    /// <summary>A circle on the ground, as wide as the bullet.</summary>
    protected CCSprite AddRangeCircle()
    {
        var circle = CCSprite.sprite("ui://EducationOtherUI/JZCircle");
        node.addChild(circle);
        circle.scale = circle.width > 0 ? size.X / circle.width : 1;
        circle.zLayer = SortingLayer.Ground;
        circle.zOrder = RangeOrder;
        Scope.Defer(circle.removeFromParent);
        return circle;
    }

    /// <summary>Hides these nodes for as long as the hero who fired it is hidden.</summary>
    protected void HideWithHero(params CCNode?[] shown)
    {
        if (SourceHero is not { } hero)
            return;

        Action<bool> hiddenChangedEvent = hide =>
        {
            foreach (var part in shown)
                part?.visible = !hide;
        };
        hero.hiddenChangedEvent += hiddenChangedEvent;
        Scope.Defer(() => hero.hiddenChangedEvent -= hiddenChangedEvent);
        hiddenChangedEvent(hero.isHidden);
    }

    protected void OnWaveOver(Action handler)
    {
        var battle = battleObject;
        battle.waveOverEvent += handler;
        Scope.Defer(() => battle.waveOverEvent -= handler);
    }

    /// <summary>Converts a point of the screen to the space in which the bullet moves.</summary>
    /// <param name="share">The point as shares of the screen's width and height, from the upper left corner.</param>
    protected Vector2 OnScreen(Vector2 share) =>
        UIAction.transformPoint(UIRoot.Instance, share * new Vector2(UIRoot.Instance.Width, UIRoot.Instance.Height), node.parent!);

    /// <summary>Where a strike without a target lands.</summary>
    protected static Vector2 RandomPointBeside(Vector2 point) =>
        point + BesideSource * FloatConvert.toV2(FloatConvert.toCCRandom01(MathF.Tau));

    protected void ShakeField()
    {
        TapticEngine.TriggerLight();
        INodeAction.runDeadWeakShakeAction(battleNode);
    }

    /// <summary>Hits every foe in the ellipse whose half axes are the size of its row.</summary>
    protected void HitFoesInEllipse()
    {
        var reach = bulletConfig.size;
        foreach (var foe in unitMgr.activeEnemies().ToList())
        {
            var way = xy - foe.bodyCenter;
            if (canTriggerHurt(foe) && new Vector2(way.X, way.Y * reach.X / reach.Y).Length() <= reach.X)
                triggerTargetDamage(foe);
        }
    }

    private int ShotsInField()
    {
        var count = 0;
        foreach (var unit in unitMgr.activeHeroBullets())
            count += unit is HeroSkillBullet { sa: not null } ? 1 : 0;
        return count;
    }

    private void ShowLess(SkeletonAnimation figure)
    {
        opacityRate = FaintOpacity;
        foreach (var slot in Flourishes)
        {
            if (figure.state.FindSlot(slot) != null)
                figure.setAttachment(slot, null);
        }
    }
}
