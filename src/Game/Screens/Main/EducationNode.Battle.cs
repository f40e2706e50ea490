/*
 * Builds and tears down what a battle runs in: pools, camera rig, scene, BattleObject and unit
 * manager. startBattle creates them in order of need, and stopBattle takes down the battle object,
 * scene and camera in reverse. While the scene exists, its four update events are passed on to
 * unitMgr, which startUnit creates and stopUnit stops. The camera properties go through
 * BattleCameraRig.Current, so they tolerate a missing rig.
 */
using Engine.Window;

namespace EducationUI;

/// <summary>The battle's scene and its units.</summary>
public partial class EducationNode
{
    /// <summary>The colour below the lowest ground, which shows when the hero leaps high.</summary>
    private static readonly Color Earth = Color.Parse("#1A1614");

    /// <summary>
    /// Set just when this node created the Recycler itself; otherwise null, so that disposeRecycler
    /// leaves a Recycler from elsewhere alone.
    /// </summary>
    private SceneObject? recycler;

    /// <summary>Raised when the battle changes between the main line and a trial.</summary>
    public event Action? changeBattleModeEvent;

    /// <summary>
    /// Null before startBattle and again after stopBattle.
    /// </summary>
    public BattleObject battleObject { get; set; } = null!;

    public BattleScene battleScene { get; private set; } = null!;

    public UnitManager unitMgr { get; private set; } = null!;

    public ExtendList<UnitManager> unitMgrs { get; } = new();

    public Camera? camera => BattleCameraRig.Current?.Camera;

    public FollowCamera? battleCamera => BattleCameraRig.Current?.BattleCamera;

    /// <summary>Keeps the battle's camera within the room.</summary>
    public CameraConfiner? cmConfiner => battleCamera?.Get<CameraConfiner>();

    public DamageTextStack DamageTexts { get; } = new();

    /// <summary>The object that the camera follows.</summary>
    public Transform? Follow
    {
        get => BattleCameraRig.Current?.Follow;
        set => BattleCameraRig.Current?.Follow = value;
    }

    /// <summary>Half the visible height of the field, in units.</summary>
    public float orthographicSize
    {
        // Without a rig the height reads as 0, and setting it has no effect.
        get => BattleCameraRig.Current?.HalfHeight ?? 0;
        set
        {
            if (BattleCameraRig.Current is { } rig)
                rig.HalfHeight = value;
        }
    }

    /// <summary>Whether the main line is being fought, and no trial is about to begin.</summary>
    public bool inNormalBattle =>
        !isNextTrial && battleObject?.chapterData is null or { chapterMode: ChapterMode.Normal };

    /// <summary>
    /// Must run before startBattle, because AddBin needs a current Recycler.
    /// </summary>
    private void initRecycler() => recycler = Recycler.Exists ? null : new SceneObject("Recycler").Add<Recycler>().Owner;

    private void disposeRecycler()
    {
        recycler?.DestroyNow();
        recycler = null;
    }

    /// <summary>
    /// The camera and the scene exist before the battle object starts. onStageChange is subscribed
    /// after start(), so a stage change raised during start() does not reach it.
    /// </summary>
    private void startBattle()
    {
        addRecycleBins();
        awakeBattleCamera();
        awakeBattleScene();
        battleObject = new BattleObject { mainNode = this };
        battleObject.start();
        battleObject.changeStageEvent += onStageChange;
    }

    /// <summary>
    /// Unsubscribes before stop(), so a stage change raised while stopping does not reload the
    /// power-saving view. The battle object is cleared before its scene and camera go.
    /// </summary>
    private void stopBattle()
    {
        battleObject.changeStageEvent -= onStageChange;
        battleObject.stop();
        battleObject = null!;
        destroyBattleScene();
        destroyBattleCamera();
        DataUtils.Instance.battleClear();
    }

    private void onStageChange() => powerSavingObject?.reloadStage();

    /// <summary>Fills the pools before the first foe appears.</summary>
    private static void addRecycleBins()
    {
        AddBin<UnitContactNode>(UnitNode.contactClassName);
        AddBin<UnitNode>(UnitNode.className);
        AddBin<CCNode>("Node", 10);
        AddBin<CCSprite>("Sprite");
        AddBin<CCLabelTTF>("Label");
        AddBin<CCImage>("Image");
        AddBin<CCNodeColor>("NodeColor");
        AddBin<HeroNode>(nameof(HeroNode));
        AddBin<BulletNode>(nameof(BulletNode));
        AddBin<FoeNode>(nameof(FoeNode));
        AddBin<RoomNode>(nameof(RoomNode));
        AddBin<RoomBgNode>(nameof(RoomBgNode));
        AddBin<RoomSceneNode>(nameof(RoomSceneNode));
        AddBin<EffectNode>(nameof(EffectNode));
    }

    /// <summary>
    /// Each bin is registered with a factory that adds T to the object it is given, and with 5
    /// objects prepared unless the caller asks for another number.
    /// </summary>
    private static void AddBin<T>(string name, int prepared = 5) where T : CCNode, new() =>
        Recycler.Current!.AddBin(name, static made => made.Add<T>(), prepared);

    private void awakeBattleCamera()
    {
        // The rig comes first, since the assignments of camera and orthographicSize below go
        // through the current rig.
        BattleCameraRig.Create().Camera.ClearColor = Earth;
        UIAction.battleCamera = camera;
        BattleUtils.Instance.resetView(Screen.Width, Screen.Height);
        // Half the screen's height in pixels, converted to units and enlarged by the view's scale.
        // It follows resetView because it depends on that scale.
        orthographicSize = BattleUtilsConvert.toUnitsPerPixel(Screen.Height / 2) * BattleUtils.Instance.scale;
    }

    private void destroyBattleCamera()
    {
        // Cleared before the rig is destroyed, so that UIAction does not keep a destroyed camera.
        UIAction.battleCamera = null;
        BattleCameraRig.Current?.Owner.DestroyNow();
        BattleUtils.Instance.resetView(0, 0);
    }

    /// <summary>
    /// startBattleGame calls this before the battle starts, and changeTrialBattle when a trial's
    /// opening is over. nextStageObj is still set at both moments, so listeners can read
    /// isNextTrial.
    /// </summary>
    private void RaiseBattleModeChange() => changeBattleModeEvent?.Invoke();

    /// <summary>The hero's figure, for units that copy him.</summary>
    public HeroNode popHeroNode(Unit unit, string unitType)
    {
        var node = GameObjectCreate.createByPrefab<HeroNode>(nameof(HeroNode), unitType)!;
        // Assigned before reload(), which thus finds the unit in place.
        node.unit = unit;
        node.cascadeOpacityEnabled = true;
        node.reload();
        return node;
    }

    public void pushHeroNode(HeroNode node) => node.removeFromParent();

    /// <summary>Creates the field.</summary>
    public void awakeBattleScene()
    {
        // Each handler added here has its counterpart in destroyBattleScene; a new one needs both.
        battleScene = GameObjectCreate.create<BattleScene>("BattleScene");
        battleScene.updateEvent += battleUpdateEvent;
        battleScene.midUpdateEvent += battleMidUpdateEvent;
        battleScene.lateUpdateEvent += battleLateUpdateEvent;
        battleScene.fixedUpdateEvent += battleFixedUpdateEvent;
    }

    public void destroyBattleScene()
    {
        battleScene.updateEvent -= battleUpdateEvent;
        battleScene.midUpdateEvent -= battleMidUpdateEvent;
        battleScene.lateUpdateEvent -= battleLateUpdateEvent;
        battleScene.fixedUpdateEvent -= battleFixedUpdateEvent;
        battleScene.go.DestroyNow();
        battleScene = null!;
    }

    /// <summary>Called once the field exists.</summary>
    public void startUnit()
    {
        // Takes its container from battleScene, so awakeBattleScene must have run. The manager is
        // preloaded before it joins unitMgrs.
        unitMgr = new UnitManager { mainNode = this, container = battleScene.container };
        unitMgr.preload();
        unitMgrs.Add(unitMgr);
    }

    public void stopUnit()
    {
        unitMgr.stop();
        unitMgrs.Remove(unitMgr);
    }

    /// <summary>
    /// The scene can send updates before startUnit has created the manager; until then this and the
    /// three handlers below do nothing.
    /// </summary>
    private void battleUpdateEvent(float dt) => unitMgr?.update(dt);

    private void battleMidUpdateEvent(float dt) => unitMgr?.midUpdate(dt);

    private void battleLateUpdateEvent(float dt) => unitMgr?.lateUpdate(dt);

    private void battleFixedUpdateEvent(float dt) => unitMgr?.fixedUpdate(dt);
}
