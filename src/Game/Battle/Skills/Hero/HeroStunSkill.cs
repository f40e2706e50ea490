namespace Game.Battle;

/// <summary>Shows stars over the stunned hero, and prevents another stun for a second afterwards.</summary>
public class HeroStunSkill : HeroBaseSkill
{
    private const float AboveHead = 30;
    private const float Respite = 1;

    private SkeletonAnimation? sa;
    private int stunCount;
    private int currentStunCount;
    private float ignoreStunDelay;
    private float currentIngoreStunDelay;

    /// <summary>Whether the hero was stunned a moment ago and cannot be stunned again.</summary>
    public bool ingoreStun { get; private set; }

    public HeroStunSkillStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<HeroStunSkillStatus> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Phase.Reset(HeroStunSkillStatus.None);
        ingoreStun = false;
        stunCount = 1;
        currentStunCount = 0;
        hero.hiddenChangedEvent += Show;
        sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_skill_16");
        if (sa?.graph is not { } graph)
            return;

        mainNode.battleNode.enemyUINode.AddChild(graph);
        sa.enableSort = false;
        sa.zLayer = SortingLayer.Default;
        sa.setAnimation("skill1", true);
        Show(hero.isHidden);
    }

    public void stunPrepare(float effectTime)
    {
        status = HeroStunSkillStatus.Prepare;
        if (++currentStunCount < stunCount)
            return;

        ingoreStun = true;
        currentStunCount = 0;
        currentIngoreStunDelay = 0;
        ignoreStunDelay = effectTime + Respite;
    }

    public override void enableUpdate(float dt)
    {
        if (status == HeroStunSkillStatus.Anime)
        {
            Place();
            hero.updateStun(dt);
            if (hero.stunTime <= 0)
                status = HeroStunSkillStatus.Over;
        }

        if (ingoreStun && (currentIngoreStunDelay += dt) >= ignoreStunDelay)
            ingoreStun = false;
    }

    public override void stop(bool dispose)
    {
        hero.hiddenChangedEvent -= Show;
        sa?.graph?.Dispose();
        sa = null;
        base.stop(dispose);
    }

    private void Show(bool hidden)
    {
        if (sa?.graph is not { } graph)
            return;

        graph.Visible = !hidden && status == HeroStunSkillStatus.Anime;
        Place();
    }

    private void Place()
    {
        if (sa?.graph is { Parent: { } layer } graph)
            graph.Position = hero.getHeadXY(layer, new Vector2(0, -AboveHead));
    }

    private void EnterPhase(HeroStunSkillStatus phase)
    {
        if (phase == HeroStunSkillStatus.Prepare)
        {
            status = HeroStunSkillStatus.Anime;
            return;
        }

        if (phase == HeroStunSkillStatus.Anime)
            hero.beginStun();
        else if (phase == HeroStunSkillStatus.Over)
            hero.endStun();
        Show(hero.isHidden);
    }
}

public enum HeroStunSkillStatus
{
    None,
    Prepare,
    Anime,
    Over,
}
