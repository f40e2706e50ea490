namespace Game.Battle;

/// <summary>A scene with a middle layer between background and ground. The names of its animations begin with "mg".</summary>
public abstract class RoomMiddleSceneObject : RoomSceneObject
{
    private bool _isChangeBack;

    public SkeletonAnimation mgSa { get; private set; } = null!;

    protected virtual CCNode MiddleParent => mgContainer;

    protected override void startNode()
    {
        base.startNode();
        mgSa = addLayer(MiddleParent, SortingLayer.MiddleGround, 0);
    }

    protected override void stopNode()
    {
        mgSa.removeFromParent();
        base.stopNode();
    }

    protected override void runPrepareAction()
    {
        base.runPrepareAction();
        mgSa.setAnimation("mg1", false);
    }

    /// <summary>After a change, plays the way back once, and then the calm animation.</summary>
    protected override void runStayAction()
    {
        if (_isChangeBack)
            Play("4", loop: false);
        else
            Play("3", loop: true);
        _isChangeBack = false;
    }

    protected override void runChangeAction()
    {
        base.runChangeAction();
        mgSa.setAnimation("mg2", false);
    }

    protected override void runChangeBackAction()
    {
        _isChangeBack = true;
        base.runChangeBackAction();
    }

    protected override void ShowOpacity(float opacity)
    {
        base.ShowOpacity(opacity);
        mgSa.setAlpha(opacity);
    }

    /// <summary>Plays the same part on all three layers.</summary>
    /// <returns>Length of the middle layer's animation in seconds.</returns>
    protected float Play(string part, bool loop)
    {
        bgSa.setAnimation("bg" + part, loop);
        groundSa.setAnimation("g" + part, loop);
        return mgSa.setAnimation("mg" + part, loop);
    }
}
