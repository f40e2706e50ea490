/*
 * Creates the battle's scene and its unit manager, and passes the scene's four update events on to
 * the units. The scene comes first, since the manager takes its container from it. Updates reach
 * the units until the scene is destroyed.
 */
using Game.Battle;
using Game.Core;

namespace EducationUI;

/// <summary>The battle's scene and its units.</summary>
// TODO: main screen - the battle's camera and recycler
public partial class EducationNode
{
    public BattleObject battleObject { get; set; } = null!;

    public BattleScene battleScene { get; private set; } = null!;

    public UnitManager unitMgr { get; private set; } = null!;

    /// <summary>Makes the field.</summary>
    public void awakeBattleScene()
    {
        battleScene = GameObjectCreate.create<BattleScene>("BattleScene");
        battleScene.updateEvent += battleUpdateEvent;
        battleScene.midUpdateEvent += battleMidUpdateEvent;
        battleScene.lateUpdateEvent += battleLateUpdateEvent;
        battleScene.fixedUpdateEvent += battleFixedUpdateEvent;
    }

    public void destroyBattleScene()
    {
        // Mirrors awakeBattleScene: a handler added there must be removed here, while battleScene
        // still refers to the scene.
        battleScene.updateEvent -= battleUpdateEvent;
        battleScene.midUpdateEvent -= battleMidUpdateEvent;
        battleScene.lateUpdateEvent -= battleLateUpdateEvent;
        battleScene.fixedUpdateEvent -= battleFixedUpdateEvent;
        battleScene.go.DestroyNow();
        battleScene = null!;
    }

    /// <summary>Once the field is there.</summary>
    public void startUnit()
    {
        // Throws if battleScene is still null. The node and container are set before preload runs.
        unitMgr = new UnitManager { mainNode = this, container = battleScene.container };
        unitMgr.preload();
    }

    public void stopUnit() => unitMgr.stop();

    /// <summary>
    /// The scene can update before startUnit has made unitMgr; such frames are skipped.
    /// </summary>
    private void battleUpdateEvent(float dt) => unitMgr?.update(dt);

    private void battleMidUpdateEvent(float dt) => unitMgr?.midUpdate(dt);

    private void battleLateUpdateEvent(float dt) => unitMgr?.lateUpdate(dt);

    private void battleFixedUpdateEvent(float dt) => unitMgr?.fixedUpdate(dt);
}
