namespace Game.Guide;

/// <summary>Some guides, shown on the screens of a late sample player.</summary>
public sealed class GuidePreview : PlayerPreview
{
    public GuidePreview() : base(SamplePlayer.Mid)
    {
        foreach (var (id, taps) in (ReadOnlySpan<(int, int)>)[(1, 1), (2, 2), (14, 3), (10, 2), (18, 2)])
        {
            Step($"guide {id}", () => Begin(id));
            for (var tap = 0; tap < taps; tap++)
            {
                Expect("it asks for a tap", () => AsksForTap);
                Step("the tap", () => Tap(Layer.guideGesture.HadGestures ? Layer.spotRim : Layer.npcDialogNode));
            }

            Expect("it goes on", () => AsksForTap);
        }

        Step("the end", End);
    }

    private static GuideUI.GuideNodeLayer Layer => Global.Instance.GuideLayer!;

    private static bool AsksForTap => Layer.guideGesture.HadGestures
        ? Layer.CanReachTarget
        : Layer.tapHint.Visible || Layer.npcDialogNode is { Visible: true, Alpha: 1 };

    private static void End() => GuideDataHandler.Instance.currentGuideData?.stepEnd();

    private static void Begin(int id)
    {
        End();
        PopupManager.Instance.HideAllWindow();
        Main.uiNode.eduTab = EduTab.None;
        Hub.resetGuide(id);
        Hub.guideDataRoot.getData(id)!.checkTrigger();
    }
}
