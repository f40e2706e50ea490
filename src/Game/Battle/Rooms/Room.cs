using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// The surroundings of the field: the floor, the limits of the camera, the background that changes with the stages, and the
/// scenes that some abilities show over it.
/// </summary>
public class Room : Unit
{
    private PolygonCollider? _cameraCollider;
    private Rect _cameraRect;

    /// <summary>The current scenes, in the order in which they came.</summary>
    public ExtendList<RoomSceneObject> sceneObjs { get; private set; } = [];

    /// <summary>Scenes that have ended. They are kept, hidden, until a scene of the same name is needed again.</summary>
    public ExtendList<RoomSceneObject> freeSceneObjs { get; private set; } = [];

    public RoomNode? roomNode { get; private set; }

    public override string unitType => "Room";

    public override UnitLayer originLayer => UnitLayer.Room;

    public override bool needSkeletonBody => false;

    public override CCNode parentNode => battleScene.bgNode;

    public override bool sensor(string userData) => userData == Lowercase.Camera;

    public void startBg()
    {
        roomNode!.startBg();
        roomNode.reloadBg();
        battleObject.battlePrepareEvent += battlePrepareEvent;
    }

    public void stopBg()
    {
        battleObject.battlePrepareEvent -= battlePrepareEvent;
        roomNode!.removeBg();
        roomNode.stopBg();
    }

    /// <summary>Called when the stage is known.</summary>
    public void battlePrepareEvent() => roomNode!.reloadBg();

    public void startScene()
    {
        sceneObjs = [];
        freeSceneObjs = [];
    }

    public void updateScene(float dt)
    {
        foreach (var scene in sceneObjs.Array)
        {
            scene.update(dt);
            if (!scene.deleteLater)
                continue;

            scene.statusVislble = false;
            sceneObjs.Remove(scene);
            freeSceneObjs.Add(scene);
            updateSceneObjectPriority();
        }
    }

    public void stopScene()
    {
        foreach (var scene in sceneObjs.Array)
            scene.stop();
        sceneObjs.Clear();
        foreach (var scene in freeSceneObjs.Array)
            scene.stop();
        freeSceneObjs.Clear();
    }

    /// <summary>The scene with that name, if it is present and no other one hides it.</summary>
    public RoomSceneObject? getSceneObject(string name) => sceneObjs.Find(scene => scene.saName == name && scene.visible);

    /// <summary>Adds a scene to the room. Call <see cref="RoomSceneObject.preapre"/> to make it appear.</summary>
    /// <param name="name">The key of its figure.</param>
    /// <param name="type">Its class. Like the priority, it counts only for the first scene of that name.</param>
    public RoomSceneObject enterSceneObject(string name, string type = nameof(RoomSceneObject), int priority = RoomScenePriority.Room)
    {
        var scene = freeSceneObjs.Find(waiting => waiting.saName == name);
        if (scene != null)
        {
            freeSceneObjs.Remove(scene);
            scene.statusVislble = true;
        }
        else
        {
            scene = DataUtils.Instance.getObject<RoomSceneObject>(type)
                ?? throw new ArgumentException($"'{type}' is no scene of a room", nameof(type));
            scene.unit = this;
            scene.saName = name;
            scene.start();
            scene.priority = priority;
        }

        sceneObjs.Add(scene);
        updateSceneObjectPriority();
        return scene;
    }

    /// <param name="anime">Whether it fades out; otherwise it disappears at once.</param>
    public void exitSceneObject(RoomSceneObject obj, bool anime = true) => obj.exit(anime);

    public void addCameraCollider()
    {
        if (mainNode.cmConfiner is { } confiner)
            confiner.Shape = _cameraCollider;
    }

    public void removeCameraCollider()
    {
        if (mainNode.cmConfiner is { } confiner)
            confiner.Shape = null;
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        _cameraRect = new Rect(0, -7.5f, 36.5f, 27);
    }

    protected override void createNode()
    {
        base.createNode();
        roomNode = node as RoomNode;
        roomNode?.cameraRect = _cameraRect;
    }

    protected override void createUnitNode() => createUnitNode<RoomNode>(RoomNode.template);

    protected override void deleteNode()
    {
        roomNode = null;
        base.deleteNode();
    }

    protected override void popFixture()
    {
        base.popFixture();
        var middle = _cameraRect.X + _cameraRect.Width / 2;

        // It limits only how far the camera moves sideways, so its height doesn't matter.
        _cameraCollider = createFixture(
            new PolygonCollider2DShape(
                _cameraRect.Width / 2, _cameraRect.Height * 100, new Vector2(middle, _cameraRect.Y + _cameraRect.Height * 50)),
            Lowercase.Camera);
        createFixture(new PolygonCollider2DShape(_cameraRect.Width, 0.5f, new Vector2(middle, _cameraRect.Y - 0.5f)), Lowercase.Bottom);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        addCameraCollider();
        startBg();
        startScene();
    }

    protected override void pushExtraParts(bool dispose)
    {
        stopScene();
        stopBg();
        removeCameraCollider();
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        roomNode!.updateBg(dt);
        updateScene(dt);
    }

    private void updateSceneObjectPriority()
    {
        var highest = 0;
        foreach (var scene in sceneObjs.Array)
            highest = Math.Max(highest, scene.priority);
        foreach (var scene in sceneObjs.Array)
            scene.priorityVislble = scene.priority == highest;
    }
}
