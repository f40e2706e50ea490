using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// A unit that fights the hero, or, as <see cref="Npc"/>, on his side. Its states decide what it does, by means of this class.
/// This file holds its life cycle; each of the other files holds one subject.
/// </summary>
public partial class Foe : HealthUnit
{
    /// <summary>
    /// Seconds after which a dead foe that is still on the field is removed by force, because something went wrong with its
    /// death.
    /// </summary>
    private const float LongestDeath = 12;

    /// <summary>Tags of the skills that end with the foe's death.</summary>
    public static readonly HashSet<string> DeathRemoveTags = [Tag.Freeze, Tag.Dot, Tag.Convert, Tag.Talk, Tag.Stun];

    private float deadTime;
    private bool toldOfLeaving;

    /// <summary>The foe's entrance is over, and it may fight.</summary>
    public event Action<Foe>? prepareCompleteEvent;

    /// <summary>Whether dead foes are used again.</summary>
    public static bool SupportStack => false;

    public FoeIns ins { get; private set; } = null!;

    public FoeConfig foeConfig => ins.foeConfig;

    public FoeNode foeNode { get; private set; } = null!;

    /// <summary>Called when the foe dies or leaves.</summary>
    public Action<Unit>? deathAction { get; set; }

    /// <summary>The foe's entrance has begun.</summary>
    public bool prepareStart { get; private set; }

    public bool prepareOver { get; private set; }

    // Rewards for this foe. Below 0, the stage's usual reward for each foe counts.
    public float foeExp { get; set; } = -1;

    public float foeGold { get; set; } = -1;

    public float foeHonor { get; set; } = -1;

    public float foeBattleGold { get; set; } = -1;

    public override string unitType => "Foe";

    public override UnitLayer originLayer => UnitLayer.Foe;

    public override int contactUnitGroup => UnitGroup.Hero;

    public override bool supportShadow => true;

    public override bool supportStack => SupportStack;

    public override UnitStackObject stackObject =>
        unitMgr.foeStacks[ins.foeConfig.basic.categoryString][ins.foeConfig.basic.characterString];

    public override CCNode parentNode => battleScene.foeNode;

    public override float buffHeight => ins.foeConfig.basic.buffHeight;

    public virtual bool isBoss => ins.type == FoeType.Boss;

    public bool isMinion => ins.type == FoeType.Minion;

    public bool isIllusion => ins.isIllusion;

    public virtual FoeConfigRoot? foeConfigRoot => FoeDataHandler.Instance.configRoot;

    /// <summary>Does nothing for an unseen group leader. The leader's avatars only become transparent or opaque.</summary>
    public override void show()
    {
        if (ins.isGroupCtrl)
            return;

        if (!FollowsGroup)
        {
            base.show();
            return;
        }

        opacity = 1;
        hiddenCount--;
        hideUICount--;
    }

    public override void hide()
    {
        if (ins.isGroupCtrl)
            return;

        if (FollowsGroup)
        {
            hideUICount++;
            hiddenCount++;
            removeLinearVelocity();
            opacity = 0;
        }
        else
        {
            base.hide();
            hideShadow(); // a foe that talks has kept it
        }

        PlaceDisplays(0); // a foe that is paused doesn't do so by itself
    }

    public void startPrepare() => prepareStart = prepareOver = false;

    public void stopPrepare() => prepareCompleteEvent = null;

    public void onPrepareStateStart()
    {
        if (prepareStart)
            return;

        prepareStart = true;
        battleObject?.triggerFoePrepareStart(this);
    }

    public void onPrepareStateOver()
    {
        if (prepareOver)
            return;

        prepareOver = true;
        prepareCompleteEvent.Tell(this);
        battleObject?.triggerFoePrepareOver(this);
    }

    protected override void triggerPush()
    {
        base.triggerPush();
        TellOfLeaving();
    }

    protected override void prepareUnitIns()
    {
        base.prepareUnitIns();
        ins = (FoeIns)unitIns;
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        bodyType = BodyKind.Dynamic;
        prepareWarning();
    }

    protected override void createUnitNode() => createUnitNode<FoeNode>(nameof(FoeNode));

    protected override void createNode()
    {
        base.createNode();
        foeNode = (FoeNode)node;
    }

    protected override void createExtraParts()
    {
        stateMachine.Reload(ins.foeConfig.stateTypes, ins.prepareStateType);
        base.createExtraParts();
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        atkMax = 1;
        currentAtkIndex = 1;
        currentEnemyIndex = 0;
        enemyHiddenIndex = 0;
        prepareMoveIndex = 0;
        randomIndex = 0;
        difficulty = config?.GetValueOrDefault("difficulty") as ChapterDifficultyConfig;
        fixAngleType = FixAngleType.SkeletonOnlyScaleX;
        toldOfLeaving = false;
        deadTime = 0;
    }

    protected override void popNode()
    {
        base.popNode();
        foeNode.start(ins, mainNode, mainNode.battleNode.enemyUINode);
        sa = foeNode.sa;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (battleObject?.edge is { } edge)
            addMoveRect(edge.moveRect);
        ins.battleObject = battleObject;
        negativeConfig = null;
        startPrepare();
        startUpdate();
        startWarning();
        startSummon();
        startSplit();
        startPath();
        startDialogueObj();
        startAvatar();
        startGetter();
        startConvert();
        startHurt();
        startRange();
        findNearestTarget();
        stateMachine.Begin();
    }

    protected override void pushExtraParts(bool dispose)
    {
        try
        {
            if (battleObject?.edge is { } edge)
                removeMoveRect(edge.moveRect);
            pathObj?.trackUnits.Remove(this);
            pathObj = null;
            stateMachine.push();
            stopRange();
            stopHurt();
            stopConvert();
            stopGetter();
            stopAvatar();
            stopCreateBullet();
            stopDialogueObj();
            stopPath();
            stopSaObj();
            stopSplit();
            stopSummon();
            stopWarning();
            stopPrepare();
            deathAction = null;
            base.pushExtraParts(dispose);
        }
        finally
        {
            TellOfLeaving(); // whatever went wrong with it, the stage must not wait for it
        }
    }

    protected override void pushNode()
    {
        foeNode.stop();
        sa = null;
        base.pushNode();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        updateCreateBullet(dt);
        updateDialogueObj(dt);
        updateWarning(dt);
        updateSaObj(dt);
        updateSummon(dt);
        updateHitFly(dt);
        updateTarget(dt);
        updateMoveOutside(dt);
        PlaceDisplays(dt);
        LeaveWhenStuck(dt);
    }

    private bool FollowsGroup => avatarType == FoeAvatarType.Avatar && mainFoe is { ins.isGroupCtrl: true };

    private void TellOfLeaving()
    {
        if (toldOfLeaving)
            return;

        toldOfLeaving = true;
        battleObject?.triggerUnitPush(this);
    }

    private void LeaveWhenStuck(float dt)
    {
        deadTime = active ? 0 : deadTime + dt;
        if (deadTime < LongestDeath)
            return;

        Log.Error($"foe {ins.foeConfig.id}: dead for {LongestDeath} seconds in {currentState?.stateType}, and still there");
        Vanish();
    }
}
