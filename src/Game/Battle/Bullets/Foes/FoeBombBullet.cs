/*
 * Runs a bomb from its warning through the burning fuse to the explosion, after which it deletes
 * itself. Entering the field sets PrepareWarning, which passes straight on to Prepare, and the
 * clock then ends the fuse and the explosion. The hit comes from the strike beat of the explosion
 * animation and depends on the hero's horizontal distance, not on the shape that was touched.
 */
namespace Game.Battle;

/// <summary>A bomb with a fuse that hurts the hero if he is near when it goes off.</summary>
public partial class FoeBombBullet : FoeWarningBullet
{
    /// <summary>
    /// Held from popPrepare until the end of pushExtraParts. The phases and ReachesHero rely on it
    /// being set in between.
    /// </summary>
    public BulletConfig? bombConfig { get; private set; }

    public FoeBombBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<FoeBombBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override bool needAnimationEvent => true;

    /// <summary>Ignores which unit touches the bomb: what counts is where the hero stands.</summary>
    public override bool checkContactUnit(Unit unit) => _canTriggerHurt && ReachesHero;

    /// <summary>
    /// Compares horizontal distance only. A bombWidth of 4 and a hero 1 wide give a reach of 2.5 to
    /// either side. Without a hero in the field the result is false.
    /// </summary>
    private bool ReachesHero =>
        battleObject.hero is { nodeExist: true } hero
        && MathF.Abs(node.x - hero.node.x) <= bombConfig!.bombWidth / 2 + hero.node.size.X / 2;

    protected override void popPrepare()
    {
        base.popPrepare();
        bombConfig = instanceData.config;
        _canTriggerHurt = false;
    }

    protected override void popNode()
    {
        base.popNode();
        // Stays hidden until the Prepare phase shows it.
        node.visible = false;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = FoeBombBulletStatus.PrepareWarning;
    }

    protected override void pushExtraParts(bool dispose)
    {
        Phase.Reset(FoeBombBulletStatus.None);
        base.pushExtraParts(dispose);
        bombConfig = null;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Ends the moment of the strike: contacts count only from the beat until this update.
        _canTriggerHurt = false;
        if (status is FoeBombBulletStatus.Prepare or FoeBombBulletStatus.Anime && Clock.Passed(dt))
            status++;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        _canTriggerHurt = true;
        deleteWarning();
        // ReachesHero comes first because it also establishes that there is a hero to ask.
        if (ReachesHero && battleObject.hero.assailable) // he may have stood there before it went off
            triggerTargetDamage(battleObject.hero);
    }

    private void EnterPhase(FoeBombBulletStatus phase)
    {
        switch (phase)
        {
            case FoeBombBulletStatus.PrepareWarning:
                // The mark is given the same bombTime as the fuse clock. The strike beat deletes
                // it.
                createWarning(bombConfig!.bombTime, bombConfig.bombWidth * UnitsOfScreen);
                status = FoeBombBulletStatus.Prepare;
                break;

            case FoeBombBulletStatus.Prepare:
                node.visible = true;
                playAnime("boom1", true);
                Clock.Start(bombConfig!.bombTime);
                break;

            case FoeBombBulletStatus.Anime:
                // The phase lasts as long as its animation, so the strike beat can occur before
                // the bomb is deleted.
                Clock.Start(playAnime("boom2", false));
                break;

            case FoeBombBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

/// <summary>
/// The order matters, because status++ leads from Prepare to Anime and on to Over.
/// </summary>
public enum FoeBombBulletStatus
{
    None,
    PrepareWarning,
    Prepare,
    Anime,
    Over,
}
