/*
 * Lets one of two helpers visit after each calm stretch of wave time. The random choice sets
 * hyperType and the phase, then tells the scene; when the background animation reaches its trigger
 * event, the helper's figure is put into the room. Timed phases then carry the arrival, the stay
 * and the departure, and lead back to Stay. The shield lives apart from these phases: Olwenne
 * raises it, but it is updated in every phase and may outlast her visit.
 */
using HyperType = Game.Battle.EquipmentAbility240604HyperType;
using Status = Game.Battle.EquipmentAbility240604Status;

namespace Game.Battle;

/// <summary>
/// The scene where day meets night. Two helpers take turns: Tavrin, the night, changes the hero's figure and makes his normal
/// hits leave many signs; Olwenne, the day, gives him a shield against one hit, and while he has it his hits leave a few signs.
/// </summary>
public sealed class EquipmentAbility240604() : EquipmentAbilityByScene<RoomSceneObject6, EquipmentAbility240604Status>("eft_bg_6", RoomScenePriority.Room)
{
    /// <summary>
    /// Seconds for a helper's arrival, and as many for his departure. The interval in the data row includes both.
    /// </summary>
    private const float PassageTime = 2;

    private const string NightLook = "hero59";

    /// <summary>The helpers who have not come yet in the current round.</summary>
    private readonly List<EquipmentAbility240604HyperType> hyperTypeList = [HyperType.Tavrin, HyperType.Olwenne];

    /// <summary>
    /// Made in MakeFigures, which must run before any hit, wave event or update reaches this
    /// ability.
    /// </summary>
    private OneHitShield shield = null!;
    private SkeletonAnimation? hyperSa;

    /// <summary>The helper who came last.</summary>
    public EquipmentAbility240604HyperType hyperType { get; private set; }

    public EquipmentAbility240604Shield shieldStatus => shield.shieldStatus;

    public override void stop(bool dispose)
    {
        SendHelperAway();
        base.stop(dispose);
    }

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.targetUnit is not Foe foe || !ps.IsNormalAttack)
            return;

        // The night goes first: if the shield also stands during Tavrin's stay, a hit leaves
        // maxCount signs, not the sum of both counts.
        if (status == Status.TavrinStay)
            hero.addSignToUnit(foe, Config.maxCount);
        else if (shield.Stands)
            hero.addSignToUnit(foe, Config.minCount);
    }

    public override void BattleObject_waveStartEvent() => changeShieldToStayOver();

    public override void BattleObject_waveOverEvent()
    {
        // Each wave begins a fresh round, so either helper may come first again.
        createHyperTypeList();
        // Relies on the enum keeping both helpers' phases together, 3 to 8. Prepare, Stay and Over
        // are not touched.
        if (status is >= Status.TavrinPrepare and <= Status.OlwenneStayOver)
        {
            status = Status.Stay;
            _sceneObject?.hyperStatus = RoomSceneObject6Status.Stay;
            SendHelperAway();
        }

        changeShieldToStayOver();
    }

    public void changeShieldToStayOver() => shield.Break();

    protected override void MakeFigures()
    {
        shield = new OneHitShield(hero, layer => KeepFigure("eft_skill_143", layer));
        Scope.Listen(hero.healthIns, it => it.equipHurtBeforeAction += shield.equipHurtBeforeAction);
    }

    /// <summary>
    /// The figure waits for an event in the background's animation, so its appearance follows the
    /// animation and not the phase clock.
    /// </summary>
    protected override void ListenToScene(RoomSceneObject6 scene, Scope scope) =>
        scope.Listen(scene.bgSa.state, it => it.EventReached += (_, _, happened) =>
        {
            if (happened.Name == "event.appear.trigger")
                startHyper(scene);
        });

    protected override void EnterPhase(EquipmentAbility240604Status phase)
    {
        switch (phase)
        {
            case Status.Prepare:
                createScene();
                status = Status.Stay;
                break;

            case Status.TavrinPrepare:
                After(PassageTime, Status.TavrinStay);
                break;

            case Status.TavrinStay:
                After(Config.mul1, Status.TavrinStayOver);
                ShowLook(NightLook);
                break;

            case Status.OlwennePrepare:
                After(PassageTime, Status.OlwenneStay);
                break;

            case Status.OlwenneStay:
                After(Config.mul1, Status.OlwenneStayOver);
                shield.Raise();
                break;

            // Both helpers leave through here. ShowLook(null) ends the night look that was set
            // when Tavrin's stay began.
            case Status.TavrinStayOver or Status.OlwenneStayOver:
                After(PassageTime, Status.Stay);
                ShowLook(null);
                break;

            case Status.Over:
                // The scene vanishes at once, so the helper's figure, the night look and the
                // shield are ended with it.
                removeScene(anime: false);
                SendHelperAway();
                changeShieldToStayOver();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        shield.updateShield(dt);
        // Takes off arrival and departure but not the stay itself. With mul = 20 and mul1 = 10,
        // the phases last 16, 2, 10 and 2 seconds, so visits begin 30 seconds apart. Only the calm
        // part waits for a standing wave.
        if (status == Status.Stay && WaveStoodFor(Config.mul - 2 * PassageTime, dt))
            addHyperType();
    }

    protected override void TakeSceneAway() => status = Status.Over;

    private void addHyperType()
    {
        // With one helper left both bounds are 0, so the other one surely comes. Across two rounds
        // the same helper can come twice in a row: Tavrin, Olwenne, Olwenne, Tavrin.
        hyperType = hyperTypeList[IC.GetRandom(0, hyperTypeList.Count - 1)];
        hyperTypeList.Remove(hyperType);
        status = hyperType == HyperType.Tavrin ? Status.TavrinPrepare : Status.OlwennePrepare;
        // Comes after hyperType is set, because startHyper reads it when the scene's animation
        // reaches the trigger.
        _sceneObject?.updateHyperStatus(hyperType);
        if (hyperTypeList.Count == 0)
            createHyperTypeList();
    }

    private void createHyperTypeList()
    {
        // A wave can end with one helper still in the list; without clearing, that one would be
        // listed twice.
        hyperTypeList.Clear();
        hyperTypeList.AddRange(HyperType.Tavrin, HyperType.Olwenne);
    }

    private void startHyper(RoomSceneObject6 scene)
    {
        // Removes a figure still shown, so that hyperSa refers to the only one and stopHyper can
        // take it away.
        stopHyper();
        var (figure, bone) = hyperType == HyperType.Tavrin ? ("eft_skill_140", "tavrin") : ("eft_skill_139", "olwenne");
        var background = scene.battleScene.bgNode;
        hyperSa = hero.AddEffect(figure, SortingLayer.BackgroundEffect, scene.bgSa.PointOf(bone, background), background);
        hyperSa?.setAnimation("skill1", false);
    }

    private void stopHyper() => INodeChild.removeFromParent(ref hyperSa);

    private void SendHelperAway()
    {
        stopHyper();
        ShowLook(null);
    }
}

public enum EquipmentAbility240604HyperType
{
    /// <summary>
    /// Being the default value, this is also what hyperType reads before any helper has come.
    /// </summary>
    Tavrin = 0,
    Olwenne = 1,
}

public enum EquipmentAbility240604Status
{
    None = 0,
    /// <summary>
    /// Must stay 1, the value with which the base class begins and brings the scene back.
    /// </summary>
    Prepare = 1,

    /// <summary>No helper is present.</summary>
    Stay = 2,

    TavrinPrepare = 3,
    TavrinStay = 4,
    TavrinStayOver = 5,
    OlwennePrepare = 6,
    OlwenneStay = 7,
    OlwenneStayOver = 8,
    Over = 9,
}
