namespace Game.Battle;

/// <summary>Creates units of all kinds, and puts them into the field.</summary>
public sealed partial class UnitManager
{
    public BulletBasicData? heroBulletBasicData { get; private set; }

    /// <summary>
    /// For bullets of the hero on the collision layer of the opposite side. The same exists for foes and allies.
    /// </summary>
    public BulletBasicData? heroBulletOtherData { get; private set; }

    public BulletBasicData? foeBulletBasicData { get; private set; }

    public BulletBasicData? foeBulletOtherData { get; private set; }

    public BulletBasicData? npcBulletBasicData { get; private set; }

    public BulletBasicData? npcBulletOtherData { get; private set; }

    public void start()
    {
        var parent = container.bulletNode;
        heroBulletBasicData ??= new("HeroBullet", parent, UnitLayer.HeroBullet);
        heroBulletOtherData ??= new("HeroBullet", parent, UnitLayer.FoeBullet);
        foeBulletBasicData ??= new("FoeBullet", parent, UnitLayer.FoeBullet);
        foeBulletOtherData ??= new("FoeBullet", parent, UnitLayer.HeroBullet);
        npcBulletBasicData ??= new("NpcBullet", parent, UnitLayer.NpcBullet);
        npcBulletOtherData ??= new("NpcBullet", parent, UnitLayer.FoeBullet);
    }

    /// <param name="className">Null for the group's default class.</param>
    public Unit createUnit(int group, Dictionary<string, object?>? parameters, string? className = null)
    {
        var unit = Unit.getUnit(mainNode, group, className ?? UnitGroup.ClassNames[group], parameters);
        units[group].Add(unit);
        JoinPause(unit);
        return unit;
    }

    public Unit createHero(HeroIns ins) => createHero(new Dictionary<string, object?> { ["ins"] = ins });

    public Unit createHero(Dictionary<string, object?> parameters) => createUnit(UnitGroup.Hero, parameters);

    public Unit createFoe(FoeIns ins) => createFoe(ParametersOf(ins, "createFoe"), ins);

    public Unit createFoe(Dictionary<string, object?> parameters, FoeIns ins) => createFoe(parameters, ins.foeConfig);

    public Unit createFoe(Dictionary<string, object?> parameters, FoeConfig foeConfig) =>
        createUnit(UnitGroup.Foe, parameters, foeConfig.basic.className);

    public Unit createNpc(FoeIns ins) => createNpc(ParametersOf(ins, "createNpc"), ins);

    public Unit createNpc(Dictionary<string, object?> parameters, FoeIns ins) => createNpc(parameters, ins.foeConfig);

    public Unit createNpc(Dictionary<string, object?> parameters, FoeConfig foeConfig) =>
        createUnit(UnitGroup.Npc, parameters, foeConfig.basic.className);

    public Unit createHeroBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.HeroBullet, heroBulletBasicData!, data, parameters);

    public Unit createHeroOtherBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.HeroBullet, heroBulletOtherData!, data, parameters);

    public Unit createFoeBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.FoeBullet, foeBulletBasicData!, data, parameters);

    public Unit createNpcBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.NpcBullet, npcBulletBasicData!, data, parameters);

    public Unit createEdge() => createUnit(UnitGroup.Edge, null);

    public Unit createRoom() => createUnit(UnitGroup.Room, null);

    /// <summary>The end of the game's pause resumes every unit, also those that have come in the meantime.</summary>
    private void JoinPause(Unit unit)
    {
        if (mainNode.paused)
            unit.pause();
    }

    private static Dictionary<string, object?> ParametersOf(FoeIns ins, string asked)
    {
        Log.Info($"{asked}.categoryString:{ins.foeConfig.basic.categoryString}, character:{ins.foeConfig.basic.characterString}");
        return new() { ["ins"] = ins };
    }

    private Unit CreateBullet(int group, BulletBasicData basic, BulletInstanceData data, Dictionary<string, object?>? parameters)
    {
        parameters ??= [];
        data.basic = basic;
        parameters["config"] = data.config;
        parameters["instanceData"] = data;
        return createUnit(group, parameters, data.config.className);
    }
}
