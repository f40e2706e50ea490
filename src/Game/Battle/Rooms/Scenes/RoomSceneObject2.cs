namespace Game.Battle;

/// <summary>Stones fall from the sky while the scene is changed.</summary>
public class RoomSceneObject2 : RoomMiddleSceneObject
{
    /// <summary>
    /// The time in the middle layer's animation at which later changes begin. Only the first change plays the rise before it.
    /// </summary>
    private const float AfterRise = 6.5666666f;

    private bool _hasChanged;
    private RoomEffects<RoomStoneObject> stones = null!;
    private float _curStoneDelay;
    private float _stoneDelay;

    internal int StoneCount => stones.Count;

    protected override CCNode MiddleParent => sceneNode!;

    public override void start()
    {
        base.start();
        startStone();
    }

    public override void stop()
    {
        stopStone();
        base.stop();
    }

    public override void changeBack()
    {
        if (changedBg)
            clearStone();
        base.changeBack();
    }

    /// <param name="curStoneDelay">Seconds since the last stone.</param>
    /// <param name="stoneDelay">Seconds between two stones.</param>
    public void setStoneDelay(float curStoneDelay, float stoneDelay)
    {
        _curStoneDelay = curStoneDelay;
        _stoneDelay = stoneDelay;
    }

    public void startStone()
    {
        stones = new RoomEffects<RoomStoneObject>(this);
        _stoneDelay = 0.4f;
    }

    public void stopStone() => clearStone();

    public void updateStone(float dt)
    {
        _curStoneDelay += dt;
        if (_stoneDelay <= _curStoneDelay)
        {
            createStone();
            _curStoneDelay = 0;
        }

        stones.Update(dt);
    }

    public void createStone() => stones.Take().startStone();

    public void clearStone() => stones.Clear();

    protected override void runPrepareAction()
    {
        base.runPrepareAction();
        _hasChanged = false;
    }

    protected override void runChangeAction()
    {
        base.runChangeAction();
        mgSa.setAnimation("mg2", false, 0, _hasChanged ? AfterRise : 0);
        _hasChanged = true;
    }

    protected override void updateChangeAction(float dt)
    {
        updateStone(dt);
        base.updateChangeAction(dt);
    }

    protected override void updateChangeStayAction(float dt) => updateStone(dt);
}
