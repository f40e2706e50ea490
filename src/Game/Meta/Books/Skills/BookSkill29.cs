namespace Game.Battle;

/// <summary>Each wave begins with a shield that takes hits in the hero's place. Its bar stands over his health.</summary>
public sealed class BookSkill29 : BookSaSkill
{
    private static readonly string[] Animes1 = ["skill1", "skill2"];
    private static readonly string[] Animes2 = ["skill3", "skill2"];

    private double maxExtra;
    private float fadeLeft;

    /// <summary>What is left of the shield.</summary>
    public double extra { get; private set; }

    private HeroHealthSkill? healthSkill => hero.skillManager.getSkillByTag(Core.Tag.HealthDisplay) as HeroHealthSkill;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        AddSa("eft_skill_58", "skill2");
        Scope.Listen(battleObject, it => it.battleStopEvent += () => SetShield(0));
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (visible && !isEffect && (fadeLeft -= dt) <= 0)
            visible = false;
    }

    public override void BattleObject_waveStartEvent() => SetShield(maxExtra = bookData.finalRate * heroData.maxHealth);

    public override void hurtBeforeAction(UnitHurtParameters ps)
    {
        if (extra <= 0 || ps.realChange == 0)
            return;

        var absorbed = Math.Min(extra, Math.Abs(ps.realChange));
        ps.changeReal(absorbed);
        sa?.runSeriesAnimationAsINode(Animes2);
        textObject.addText(tag, LocalizedUtils.StringForKey("我挡"), 0.75f);
        SetShield(extra - absorbed);
    }

    public override void addEffect()
    {
        visible = true;
        sa?.runSeriesAnimationAsINode(Animes1);
        healthSkill?.showShieldNode();
    }

    public override void removeEffect()
    {
        if (sa != null)
            INodeAction.stopAllActions(sa);
        fadeLeft = SkeletonAnimation.SetAnimation(sa, "skill4");
        healthSkill?.hideShieldNode();
    }

    private void SetShield(double left)
    {
        extra = left;
        isEffect = extra > 0;
        if (healthSkill?.healthNode?.shieldNode is not { } bar)
            return;

        bar.textlabel.Text = $"{extra:0}";
        bar.Max = 100;
        bar.Value = isEffect ? extra / maxExtra * 100 : 0;
    }
}
