namespace Game.Battle;

/// <summary>A ripple that spreads on the water under a unit's feet.</summary>
public sealed class RippleAnimeObject : RoomEffectObject
{
    protected override string Animation => "skill1";

    public override void start()
    {
        sa = RoomSceneObject.addFigure("eft_skill_130", sceneObject.sceneNode!, SortingLayer.Ground, 4, Vector2.Zero);
        status = RoomEffectStatus.None;
    }

    /// <param name="xy">A place in the field.</param>
    public void startRipple(Vector2 xy)
    {
        sa.xy = sceneObject.sceneNode!.convertToNodeSpace(sceneObject.battleScene.bgNode.convertToWorldSpace(xy));
        status = RoomEffectStatus.Stay;
    }
}
