/*
 * Switches the hero between two forms in an endless cycle. In Prepare, update waits out
 * Config.time, and in Change half the length of the figure's animation. ChangeOver holds the
 * switch back until the hero is in HeroHold or an attack starts or stops. Stay makes the switch
 * and goes straight back to Prepare. Become sets the form together with the dodge share and the
 * look that belong to it.
 */
namespace Game.Battle;

/// <summary>
/// The hero alternates between Yin, in which his skills may leave more signs, and Yang, in which he dodges more.
/// </summary>
public sealed class EquipmentAbility218 : EquipmentAbility
{
    private const string YangFigure = "hero32";

    private SkeletonAnimation sa = null!;

    public LiangYiType liangYiType { get; private set; }

    public EquipmentAbility218Status status
    {
        get => Phase.Current;
        private set => Phase.Enter(value);
    }

    private LiangYiType NextType => liangYiType == LiangYiType.Yin ? LiangYiType.Yang : LiangYiType.Yin;

    private Phases<EquipmentAbility218Status> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it =>
        {
            it.atkStartEvent += atkStartEvent;
            it.atkStopEvent += atkStopEvent;
            it.updateSignBySkillAction += updateSignRateAction;
        });
        sa = KeepFigure("eft_skill_98", SortingLayer.GroundEffect);
        // Hides the figure at the end of its animation. That is later than the end of Change,
        // which lasts only half as long, so update follows the hero by visibility and not by
        // phase.
        Scope.Listen(sa.state, it => it.Completed += (_, _) => sa.visible = false);
        Become(LiangYiType.Yin);
        status = EquipmentAbility218Status.Prepare;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (sa.visible)
            sa.xy = hero.xy;
        // Passed is called only in Prepare and Change, so no time runs in ChangeOver, which waits
        // for an event instead.
        if (status == EquipmentAbility218Status.Prepare && Phase.Clock.Passed(dt))
            status = EquipmentAbility218Status.Change;
        else if (status == EquipmentAbility218Status.Change && Phase.Clock.Passed(dt))
            status = EquipmentAbility218Status.ChangeOver;
    }

    public override void stop(bool dispose)
    {
        ShowLook(null);
        liangYiType = LiangYiType.None;
        base.stop(dispose);
    }

    public void atkStartEvent(Foe? foe) => atkStopEvent();

    public void atkStopEvent()
    {
        if (status == EquipmentAbility218Status.ChangeOver)
            status = EquipmentAbility218Status.Stay;
    }

    public void updateSignRateAction(SignCountObject o)
    {
        if (liangYiType == LiangYiType.Yin && FloatConvert.toCCRandom01(1) < Config.rate1)
            o.rate += 1;
    }

    private void EnterPhase(EquipmentAbility218Status phase)
    {
        switch (phase)
        {
            case EquipmentAbility218Status.Prepare:
                Phase.Clock.Length = Config.time;
                break;

            case EquipmentAbility218Status.Change:
                (sa.visible, sa.xy) = (true, hero.xy);
                // NextType is the form to come, so skill2 leads to Yin and skill1 to Yang. With an
                // animation of 1 second the switch may happen after 0.5.
                Phase.Clock.Length = sa.setAnimation(NextType == LiangYiType.Yin ? "skill2" : "skill1", false) / 2;
                break;

            // If the hero isn't holding, no case matches and the phase lasts until atkStartEvent
            // or atkStopEvent ends it.
            case EquipmentAbility218Status.ChangeOver when hero.currentState is HeroHold:
                status = EquipmentAbility218Status.Stay;
                break;

            case EquipmentAbility218Status.Stay:
                Become(NextType);
                hero.playHoldAnime();
                status = EquipmentAbility218Status.Prepare;
                break;
        }
    }

    private void Become(LiangYiType type)
    {
        hero.liangYiType = liangYiType = type;
        SetShare(BattleProperty.Dodge, type == LiangYiType.Yang ? Config.rate : 0);
        ShowLook(type == LiangYiType.Yang ? YangFigure : null);
    }
}

public enum EquipmentAbility218Status
{
    None = 0,
    Prepare = 1,
    Change = 2,

    /// <summary>A short wait between two attacks.</summary>
    ChangeOver = 3,

    Stay = 4,
}
