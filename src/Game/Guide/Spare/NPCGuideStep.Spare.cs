namespace Game.Guide;

partial class NPCGuideStep
{
    protected static void SetGesturesMoveAnimation(UIObject targetObj) => Layer.RunMoveAnimation(targetObj);
}
