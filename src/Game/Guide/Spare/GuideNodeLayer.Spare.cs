namespace GuideUI;

partial class GuideNodeLayer
{
    /// <summary>Makes the hand drag from its place to the target, repeatedly.</summary>
    public void RunMoveAnimation(UIObject targetObj)
    {
        var (origin, passed) = (guideGesture.Position, 0f);
        (gestureEffectNode.Visible, guideGesture.HadEffect) = (true, false);
        guideGesture.PlayStopAni();
        gestureEffectNode.Flash();
        Scope.Fresh(Pointing).EveryFrame(seconds =>
        {
            passed += seconds;
            if (passed >= DragTime)
            {
                passed = 0;
                gestureEffectNode.Flash();
            }

            guideGesture.Position = Vector2.Lerp(origin, GetTargetXY(targetObj), passed / DragTime);
        });
    }
}
