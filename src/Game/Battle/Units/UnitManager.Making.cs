/*
 * Turns requests for heroes, foes, allies, bullets, edges and rooms into units, reusing waiting
 * ones where it can. The methods for each kind choose a group, a stack and the parameters and pass
 * them to createUnitByStack, which wakes a waiting unit or falls back to createUnit; heroes go
 * straight to createUnit. A new unit joins the units lists through which the manager updates it,
 * while a reused one is still listed from its creation. preload fills the stack tables in advance,
 * and start must have run before the first bullet is created.
 */
namespace Game.Battle;

/// <summary>Creates units of all kinds. Each one is returned when it is already in the field.</summary>
public sealed partial class UnitManager
{
    public UnitStackObject[] unitStacks { get; } = new UnitStackObject[UnitGroup.Max];

    /// <summary>The stacks of foes, by class and character.</summary>
    public Dictionary<string, Dictionary<string, UnitStackObject>> foeStacks { get; } = [];

    public Dictionary<string, Dictionary<string, UnitStackObject>> npcStacks { get; } = [];

    /// <summary>The stacks of the hero's bullets, by the id of their data row.</summary>
    public Dictionary<int, UnitStackObject> heroBulletStacks { get; } = [];

    public Dictionary<int, UnitStackObject> foeBulletStacks { get; } = [];

    public Dictionary<int, UnitStackObject> npcBulletStacks { get; } = [];

    public BulletBasicData? heroBulletBasicData { get; private set; }

    /// <summary>
    /// For bullets of the hero on the collision layer of the opposite side. The same exists for foes and allies.
    /// </summary>
    public BulletBasicData? heroBulletOtherData { get; private set; }

    public BulletBasicData? foeBulletBasicData { get; private set; }

    public BulletBasicData? foeBulletOtherData { get; private set; }

    public BulletBasicData? npcBulletBasicData { get; private set; }

    public BulletBasicData? npcBulletOtherData { get; private set; }

    /// <summary>Called once the data rows are loaded.</summary>
    public void preload()
    {
        // StackOf is called for its side effect of adding a missing stack. Without a configRoot
        // the loop is skipped, and each stack is made when a unit first asks for it.
        foreach (var config in FoeDataHandler.Instance.configRoot?.stackConfigs ?? [])
            StackOf(foeStacks, config);
        foreach (var config in NpcDataHandler.Instance.configRoot?.stackConfigs ?? [])
            StackOf(npcStacks, config);
        foreach (var config in BulletDataHandler.Instance.configRoot?.configs.Values ?? [])
        {
            // A unit keeps the group it was created with, so each side needs its own stack for the
            // same row. A shared one could hand a bullet of the foe group to the hero.
            StackOf(heroBulletStacks, config);
            StackOf(foeBulletStacks, config);
            StackOf(npcBulletStacks, config);
        }
    }

    public void start()
    {
        var parent = container.bulletNode;
        // Needs the container. The basic and the other data of a side share one stack table and
        // differ only in the layer, so a waiting bullet can serve either. Later calls keep the
        // objects that exist.
        heroBulletBasicData ??= new("HeroBullet", parent, heroBulletStacks, UnitLayer.HeroBullet);
        heroBulletOtherData ??= new("HeroBullet", parent, heroBulletStacks, UnitLayer.FoeBullet);
        foeBulletBasicData ??= new("FoeBullet", parent, foeBulletStacks, UnitLayer.FoeBullet);
        foeBulletOtherData ??= new("FoeBullet", parent, foeBulletStacks, UnitLayer.HeroBullet);
        npcBulletBasicData ??= new("NpcBullet", parent, npcBulletStacks, UnitLayer.NpcBullet);
        npcBulletOtherData ??= new("NpcBullet", parent, npcBulletStacks, UnitLayer.FoeBullet);
    }

    /// <param name="className">Null for the group's default class.</param>
    public Unit createUnit(int group, Dictionary<string, object?>? parameters, string? className = null)
    {
        var unit = Unit.getUnit(mainNode, group, className ?? UnitGroup.ClassNames[group], parameters);
        // getUnit has already run the unit's pop. If that throws, the unit is deleted there and
        // never gets into the list.
        units[group].Add(unit);
        JoinPause(unit);
        return unit;
    }

    /// <summary>Takes a unit from its stack, or creates one.</summary>
    public Unit createUnitByStack(
        int group, Dictionary<string, object?>? parameters, UnitStackObject? stackObject = null, string? className = null)
    {
        // The className argument counts only when a new unit must be made; a waiting unit is taken
        // whatever its class.
        stackObject ??= unitStacks[group];
        if (stackObject.stack is not [var waiting, ..])
            return createUnit(group, parameters, className ?? stackObject.config.className);

        // Must precede pop, which draws the unit's new id from the manager that it reaches through
        // mainNode.
        waiting.mainNode = mainNode;
        waiting.pop(parameters);
        stackObject.stack.Remove(waiting);
        JoinPause(waiting);
        return waiting;
    }

    public Unit createHero(HeroIns ins) => createHero(new Dictionary<string, object?> { ["ins"] = ins });

    public Unit createHero(Dictionary<string, object?> parameters) => createUnit(UnitGroup.Hero, parameters);

    public Unit createFoe(FoeIns ins) => createFoe(ParametersOf(ins, "createFoe"), ins);

    /// <summary>
    /// Here ins only supplies the foeConfig. It is not added to the parameters, so a caller whose
    /// unit reads "ins" must put it there.
    /// </summary>
    public Unit createFoe(Dictionary<string, object?> parameters, FoeIns ins) => createFoe(parameters, ins.foeConfig);

    public Unit createFoe(Dictionary<string, object?> parameters, FoeConfig foeConfig) =>
        CreateFoe(UnitGroup.Foe, foeStacks, parameters, foeConfig.basic);

    public Unit createNpc(FoeIns ins) => createNpc(ParametersOf(ins, "createNpc"), ins);

    public Unit createNpc(Dictionary<string, object?> parameters, FoeIns ins) => createNpc(parameters, ins.foeConfig);

    public Unit createNpc(Dictionary<string, object?> parameters, FoeConfig foeConfig) =>
        CreateFoe(UnitGroup.Npc, npcStacks, parameters, foeConfig.basic);

    public Unit createHeroBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.HeroBullet, heroBulletBasicData!, data, parameters);

    public Unit createHeroOtherBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.HeroBullet, heroBulletOtherData!, data, parameters);

    public Unit createFoeBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.FoeBullet, foeBulletBasicData!, data, parameters);

    public Unit createNpcBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.NpcBullet, npcBulletBasicData!, data, parameters);

    public Unit createEdge() => createUnitByStack(UnitGroup.Edge, null);

    public Unit createRoom() => createUnitByStack(UnitGroup.Room, null);

    /// <summary>The end of the game's pause resumes every unit, also those that have come in the meantime.</summary>
    private void JoinPause(Unit unit)
    {
        // Must run after pop, which sets pauseCount to 0. Without this step, resuming all units
        // would take a newcomer from 0 to -1, and the next pause would only bring it back to 0, so
        // it would keep moving.
        if (mainNode.paused)
            unit.pause();
    }

    private static Dictionary<string, object?> ParametersOf(FoeIns ins, string asked)
    {
        Log.Info($"{asked}.categoryString:{ins.foeConfig.basic.categoryString}, character:{ins.foeConfig.basic.characterString}");
        return new() { ["ins"] = ins };
    }

    private static UnitStackObject StackOf(Dictionary<string, Dictionary<string, UnitStackObject>> stacks, UnitStackConfig config)
    {
        if (!stacks.TryGetValue(config.className, out var looks))
            stacks[config.className] = looks = [];
        // A null character is stored under the empty string, since a dictionary key can't be null.
        // The config is used only if the stack is new; otherwise the stack keeps its first one.
        if (!looks.TryGetValue(config.character ?? "", out var stack))
            looks[config.character ?? ""] = stack = new UnitStackObject(config);
        return stack;
    }

    private static UnitStackObject StackOf(Dictionary<int, UnitStackObject> stacks, BulletConfig config)
    {
        if (!stacks.TryGetValue(config.id, out var stack))
            stacks[config.id] = stack = new UnitStackObject(new UnitStackConfig(config.className, null));
        return stack;
    }

    private Unit CreateFoe(
        int group,
        Dictionary<string, Dictionary<string, UnitStackObject>> stacks,
        Dictionary<string, object?> parameters,
        FoeBasicConfig basic)
    {
        var stack = StackOf(stacks, new UnitStackConfig(basic.categoryString, basic.characterString));
        // The stack is found by categoryString, but a new unit gets basic.className. If that is
        // null, the class name in the stack's config is used, which is the categoryString.
        return createUnitByStack(group, parameters, stack, basic.className);
    }

    private Unit CreateBullet(int group, BulletBasicData basic, BulletInstanceData data, Dictionary<string, object?>? parameters)
    {
        parameters ??= [];
        // Set on each shot, before the unit is popped, because the stack doesn't tell the basic
        // data from the other data.
        data.basic = basic;
        // Writes into the caller's dictionary and replaces entries with these keys. The unit keeps
        // that same dictionary as its config while in the field, so each bullet needs its own.
        parameters["config"] = data.config;
        parameters["instanceData"] = data;
        // No class name is passed, so a new bullet takes the className of its data row, not the
        // group's default.
        return createUnitByStack(group, parameters, StackOf(basic.stackObjects, data.config));
    }
}
