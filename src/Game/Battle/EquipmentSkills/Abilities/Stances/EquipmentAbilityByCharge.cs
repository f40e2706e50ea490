/*
 * Turns the events of the hero's chargeObject into a stance and its glow. beginChargeAction enters
 * Prepare, layer events update chargeLayer, and prepareEndChargeAction goes on to Stay or, with
 * too few layers, to Over. In Stay, update ends the stance when its time is up. A stance has to
 * end through Over, which removes the JinGang form, resets the layer and calls LayerChanged, so
 * that a subclass can take back what it gave.
 */
namespace Game.Battle;

/// <summary>
/// A hero who is controlled by hand charges while he stands still. From then until a while after the release he is in the
/// JinGang stance; more layers make it last longer.
/// </summary>
/// <param name="leastLayer">If fewer layers are charged at the release, the stance ends at once.</param>
public abstract class EquipmentAbilityByCharge(string figure, int leastLayer, float crouchSpeed = 1)
    : EquipmentAbility, IHeroChargeObject
{
    private ChargeGlow glow = null!;

    public ChargeStanceStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    public int chargeLayer { get; private set; }

    public bool isJinGang => status != ChargeStanceStatus.None;

    public bool canNext => status == ChargeStanceStatus.None;

    private Phases<ChargeStanceStatus> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // Made before the early return, because update uses the glow even for a hero without a
        // chargeObject.
        glow = new ChargeGlow(hero, layer => KeepFigure(figure, layer), crouchSpeed);
        if (hero.chargeObject is not { } charge)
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
        // The clock is asked before inCharge, so it runs on during a new charge, but update
        // doesn't end the stance while that charge lasts.
        if (status == ChargeStanceStatus.Stay && Phase.Clock.Passed(dt) && hero.chargeObject is not { inCharge: true })
            status = ChargeStanceStatus.Over;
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
        if (status == ChargeStanceStatus.None)
            status = ChargeStanceStatus.Prepare;
    }

    public void changeChargeLayerAction(HeroChargeObject o)
    {
        chargeLayer = o.chargeLayer;
        LayerChanged();
    }

    /// <summary>
    /// With a leastLayer of 1, a release at layer 0 ends the stance and one at layer 1 keeps it.
    /// </summary>
    public void prepareEndChargeAction(HeroChargeObject o) =>
        status = chargeLayer < leastLayer ? ChargeStanceStatus.Over : ChargeStanceStatus.Stay;

    public void enterDeathAction() => EndStance();

    /// <summary>Also called when the stance ends and the layer returns to 0.</summary>
    protected virtual void LayerChanged() { }

    protected void Flash() => glow.Flash();

    protected void EndStance()
    {
        if (status != ChargeStanceStatus.None)
            status = ChargeStanceStatus.Over;
    }

    /// <summary>
    /// Layer 1 takes the first value, and layers beyond the list take the last: of three values,
    /// layer 5 takes index 2. Layer 0 also gets the first value, so a caller that wants nothing
    /// there must check for it. The empty list is caught first because Math.Clamp throws when the
    /// maximum is below the minimum.
    /// </summary>
    protected float ForLayer(List<float> values) =>
        values.Count == 0 ? 0 : values[Math.Clamp(chargeLayer - 1, 0, values.Count - 1)];

    private void EnterPhase(ChargeStanceStatus phase)
    {
        switch (phase)
        {
            case ChargeStanceStatus.Prepare:
                hero.addForm(HeroForm.JinGang);
                // A layer reported before beginChargeAction is dropped here.
                chargeLayer = 0;
                break;

            case ChargeStanceStatus.Stay:
                Phase.Clock.Length = ForLayer(Config.count1List);
                glow.Release();
                break;

            case ChargeStanceStatus.Over:
                hero.removeForm(HeroForm.JinGang);
                // The layer has to be 0 before LayerChanged runs, or a subclass would set its
                // bonus anew instead of clearing it.
                chargeLayer = 0;
                LayerChanged();
                glow.End();
                status = ChargeStanceStatus.None;
                break;
        }
    }
}

public enum ChargeStanceStatus
{
    None = 0,

    /// <summary>The hero is charging.</summary>
    Prepare = 1,

    /// <summary>The stance after the release.</summary>
    Stay = 2,

    Over = 3,
}
