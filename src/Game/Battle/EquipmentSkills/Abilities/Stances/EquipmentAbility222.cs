namespace Game.Battle;

/// <summary>
/// A hero who is fought by hand gathers strength while he stands still. From then until a while after the release he is in the JinGang
/// stance and dodges more; both grow with the layers of the charge.
/// </summary>
public sealed class EquipmentAbility222 : EquipmentAbility, IHeroChargeObject
{
    private ChargeGlow glow = null!;

    /// <summary>One of <see cref="EquipmentAbility222Status"/>.</summary>
    public int status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    public int chargeLayer { get; private set; }

    public bool isJinGang => status != EquipmentAbility222Status.None;

    public bool canNext => status == EquipmentAbility222Status.None;

    private Phases<int> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        glow = new ChargeGlow(hero, layer => KeepFigure("eft_skill_101", layer));
        if (hero.chargeObj is not { } charge)
            return;

        Scope.Listen(hero, it => it.enterDeathAction += enterDeathAction);
        Scope.Listen(charge, it =>
        {
            it.prepareChargeAction += prepareChargeAction;
            it.prepareChargeOverAction += prepareChargeOverAction;
            it.beginChargeAction += beginChargeAction;
            it.changeChargeLayerAction += changeChargeLayerAction;
            it.prepareEndChargeAction += prepareEndChargeAction;
        });
        charge.effectObj.result = true;
        charge.chargeObjs.Add(this);
        Scope.Defer(() =>
        {
            charge.chargeObjs.Remove(this);
            charge.effectObj.result = false;
        });
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (status == EquipmentAbility222Status.Stay && Phase.Clock.Passed(dt) && hero.chargeObj is not { inCharge: true })
            status = EquipmentAbility222Status.Over;
        glow.Update(dt);
    }

    public override void stop(bool dispose)
    {
        EndStance();
        base.stop(dispose);
    }

    public void prepareChargeAction(HeroChargeObject o) => glow.animeStatus = EquipmentAbility222AnimeStatus.Charge1;

    public void prepareChargeOverAction(HeroChargeObject o) => glow.animeStatus = EquipmentAbility222AnimeStatus.None;

    public void beginChargeAction(HeroChargeObject o)
    {
        if (status == EquipmentAbility222Status.None)
            status = EquipmentAbility222Status.Prepare;
    }

    public void changeChargeLayerAction(HeroChargeObject o)
    {
        chargeLayer = o.chargeLayer;
        SetShare(BattleProperty.MinDodge, ForLayer(Config.rateList));
        if (chargeLayer == 1)
            glow.Flash();
    }

    public void prepareEndChargeAction(HeroChargeObject o) =>
        status = chargeLayer < 1 ? EquipmentAbility222Status.Over : EquipmentAbility222Status.Stay;

    public void enterDeathAction() => EndStance();

    private void EndStance()
    {
        if (status != EquipmentAbility222Status.None)
            status = EquipmentAbility222Status.Over;
    }

    private float ForLayer(List<float> values) =>
        values.Count == 0 ? 0 : values[Math.Clamp(chargeLayer - 1, 0, values.Count - 1)];

    private void EnterPhase(int phase)
    {
        switch (phase)
        {
            case EquipmentAbility222Status.Prepare:
                hero.addForm(HeroForm.JinGang);
                chargeLayer = 0;
                break;

            case EquipmentAbility222Status.Stay:
                Phase.Clock.Length = ForLayer(Config.count1List);
                glow.Release();
                break;

            case EquipmentAbility222Status.Over:
                hero.removeForm(HeroForm.JinGang);
                chargeLayer = 0;
                SetShare(BattleProperty.MinDodge, 0);
                glow.End();
                status = EquipmentAbility222Status.None;
                break;
        }
    }
}

public static class EquipmentAbility222Status
{
    public const int None = 0;

    /// <summary>He charges.</summary>
    public const int Prepare = 1;

    /// <summary>The stance after the release.</summary>
    public const int Stay = 2;

    public const int Over = 3;
}
