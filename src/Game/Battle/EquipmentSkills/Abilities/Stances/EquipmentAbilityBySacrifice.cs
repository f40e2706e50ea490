namespace Game.Battle;

/// <summary>
/// An ability that costs health. In the first wave a ritual drains the hero's health to a share of its maximum, and each later
/// wave cuts it back to that share.
/// </summary>
public abstract class EquipmentAbilityBySacrifice : EquipmentAbility
{
    private SkeletonAnimation? animeSa;

    /// <summary>The health that the ritual drains in all.</summary>
    private double remainHealth;

    public SacrificeStatus animeStatus
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    public double targetHealth => heroData.maxHealth * HealthKept;

    /// <summary>The share of his health that the hero keeps.</summary>
    protected virtual float HealthKept => Config.healthRate;

    protected virtual string RitualFigure => "eft_skill_109";

    /// <summary>Whether the health is cut as soon as the item is put on.</summary>
    protected virtual bool CutsAtStart => true;

    private double Excess => Math.Max(0, heroData.currentHealth - targetHealth);

    private Phases<SacrificeStatus> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hero.HealthKept = HealthKept;
        Phase.Reset(hero.equipmentAbility320AnimeStatus);
        if (animeStatus == SacrificeStatus.None)
        {
            heroNode.changeSlotBySpineName(hero.isFemale ? "normalFemaleSpine" : "normalMaleSpine");
            Scope.Listen(hero, it =>
            {
                it.touchAttackBtnAction += touchAttackBtnAction;
                it.touchAttackBtnEndAction += touchAttackBtnAction;
            });
        }

        if (CutsAtStart)
            changeHealth();
    }

    public override void BattleObject_waveStayEvent()
    {
        if (animeStatus == SacrificeStatus.Played)
            changeHealth();
        else
            animeStatus = SacrificeStatus.Playing;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (animeStatus != SacrificeStatus.Playing)
            return;

        if (Excess > 0)
            heroData.changeCurrentHealth(-Math.Min(remainHealth * dt / Phase.Clock.Length, Excess));
        if (Phase.Clock.Passed(dt))
            animeStatus = SacrificeStatus.Played;
    }

    public override void stop(bool dispose)
    {
        if (animeStatus != SacrificeStatus.Played)
            RestoreLook();
        hero.equipmentAbility320AnimeStatus = animeStatus == SacrificeStatus.None ? SacrificeStatus.None : SacrificeStatus.Played;
        hero.HealthKept = 1;
        base.stop(dispose);
    }

    /// <summary>Cuts the hero's health back to <see cref="targetHealth"/>.</summary>
    public void changeHealth()
    {
        if (Excess > 0)
            heroData.changeCurrentHealth(-Excess);
    }

    /// <summary>The player skips the rest of the ritual.</summary>
    public void touchAttackBtnAction()
    {
        if (animeStatus == SacrificeStatus.Playing)
            animeStatus = SacrificeStatus.Played;
    }

    private void EnterPhase(SacrificeStatus phase)
    {
        if (phase == SacrificeStatus.Playing)
        {
            BeginRitual();
            return;
        }

        RestoreLook();
        changeHealth();
    }

    private void BeginRitual()
    {
        animeSa = hero.AddEffect(RitualFigure, SortingLayer.UnitEffect, Vector2.Zero, heroNode)!;
        Phase.Clock.Length = animeSa.setAnimation("skill1", false);
        hero.playAnime("skill1", false);
        heroNode.spineName = null;
        heroNode.removeWeaponSlot();
        remainHealth = Math.Min(Excess, Math.Max(0, heroData.maxHealth - 1));
    }

    private void RestoreLook()
    {
        INodeChild.removeFromParent(ref animeSa);
        heroNode.changeSlotBySpineName(null);
    }
}

/// <summary>The phases of an <see cref="EquipmentAbilityBySacrifice"/>'s ritual.</summary>
public enum SacrificeStatus
{
    None = 0,
    Playing = 1,
    Played = 2,
}
