/*
 * Remembers the last hit by the hero or a listed ally and compares the next one with it. The
 * hero's hits arrive through hurtUnitEvent and those of allies through npc_hurtUnitEvent; both end
 * in addHurtUnit, which gives the signs and shows a mark on both attackers. Time is the sum of the
 * steps passed to update.
 */
namespace Game.Battle;

/// <summary>When two of the hero and his allies hit the same foe within a short time, the foe gets signs.</summary>
public sealed class EquipmentAbility216 : EquipmentAbility
{
    private const float SecondMarkDelay = 0.125f;

    /// <summary>The property row ids of the allies that count.</summary>
    private static readonly int[] Friends = [212, 213];

    private float _currentTime;
    private float _prevTime;
    private HealthUnit? _prevFoe;
    private HealthUnit? _prevUnit;

    public List<Npc> npces { get; } = [];

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.createNpcAction += addNpc);
        // Allies already in the battle are added here, later ones through createNpcAction.
        foreach (var ally in unitMgr.activeUnits(UnitGroup.Npc))
        {
            if (ally is Npc npc)
                addNpc(npc);
        }
    }

    public override void update(float dt)
    {
        base.update(dt);
        _currentTime += dt;
    }

    public override void hurtUnitEvent(UnitHurtParameters ps) => addHurtUnit(ps);

    public void addNpc(Npc npc)
    {
        // Other allies are never listened to, so their hits neither complete nor interrupt a pair.
        if (!Friends.Contains(npc.foeConfig.basic.property.id))
            return;

        npces.Add(npc);
        Scope.Fresh(npc).Listen(npc, it =>
        {
            it.pushAction += npc_pushAction;
            it.hurtUnitEvent += npc_hurtUnitEvent;
            it.hurtStartEvent += npc_hurtStartEvent;
            it.hurtStopEvent += npc_hurtStopEvent;
        });
    }

    public void npc_pushAction(Unit unit)
    {
        npces.Remove((Npc)unit);
        Scope.Drop(unit);
        // An ally who has left can no longer be the first half of a pair.
        if (_prevUnit == unit)
            _prevUnit = null;
    }

    // The hero's other skills treat the hits of these allies as his own.
    public void npc_hurtStartEvent(UnitHurtParameters ps) => hero.hurtStartEvent.Tell(ps);

    public void npc_hurtStopEvent(UnitHurtParameters ps) => hero.hurtStopEvent.Tell(ps);

    public void npc_hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.sourceUnit is Npc npc && npces.Contains(npc))
            addHurtUnit(ps);
    }

    public void addHurtUnit(UnitHurtParameters ps)
    {
        // With a Config.time of 0.5, hits at 10.0 and 10.3 make a pair, but 10.0 and 10.5 do not.
        // On a match the memory is cleared first, so a third hit starts a new pair. Any other hit
        // replaces the remembered one, even if it only struck another foe in between.
        if (_prevUnit is { } first && ps.sourceUnit is { } second && first != second
            && ps.targetUnit == _prevFoe && _currentTime - _prevTime < Config.time)
        {
            (_prevUnit, _prevFoe) = (null, null);
            hero.addSignToUnit(ps.targetUnit, ability.finalSignCount);
            ShowMark(second, 0);
            ShowMark(first, SecondMarkDelay);
            return;
        }

        (_prevUnit, _prevFoe, _prevTime) = (ps.sourceUnit, ps.targetUnit, _currentTime);
    }

    private void ShowMark(HealthUnit attacker, float delay)
    {
        // Without an effect only the mark is missing; the signs have already been given.
        if (hero.AddEffect("eft_skill_99", SortingLayer.UnitEffect, new Vector2(0, attacker.size.Y), attacker.node) is not { } mark)
            return;

        // The first attacker's mark stays hidden at the start because it is due SecondMarkDelay
        // later.
        mark.visible = delay == 0;
        mark.runRemoveActionByAnimationAsINode("skill1", delay, show: true);
    }
}
