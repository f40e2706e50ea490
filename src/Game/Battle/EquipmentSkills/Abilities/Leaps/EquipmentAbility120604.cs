namespace Game.Battle;

/// <summary>
/// Lays a zone under the hero every few seconds, in which he dodges more. After every third dodge an attack leaps on to other
/// foes.
/// </summary>
public sealed class EquipmentAbility120604 : EquipmentAbilityByDodgeLeap
{
    private readonly List<EquipmentAbility120604Object> _objs = [];
    private readonly PhaseClock nextZone = new();
    private readonly PhaseClock nextLook = new() { Length = 1 };

    protected override int DodgesNeeded => 3;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        nextZone.Length = Config.count;
        Scope.Defer(() => _objs.ForEach(static zone => zone.stop()));
    }

    public override void enableUpdate(float dt)
    {
        foreach (var zone in _objs)
        {
            zone.update(dt);
            if (zone.deleteLater)
                zone.stop();
        }

        _objs.RemoveAll(static zone => zone.deleteLater);
        if (nextZone.Passed(dt))
        {
            nextZone.Elapsed = 0;
            _objs.Add(new EquipmentAbility120604Object { unit = hero, delay = Config.time });
            _objs[^1].start();
        }

        if (nextLook.Passed(dt))
        {
            nextLook.Elapsed = 0;
            SetShare(BattleProperty.Dodge, _objs.Exists(zone => zone.inArea(hero.footCenter)) ? Config.rate : 0);
        }
    }

    protected override int Leaps() => IC.GetRandom(Config.minCount, Config.maxCount);
}
