using GuideUI;

namespace TestKit;

// A player who only does what the tutorial says. Set FollowsGuides first.
public abstract partial class GameTest
{
    protected static GuideData? RunningGuide => GuideDataHandler.Instance.currentGuideData;

    protected static GuideNodeLayer Overlay => Global.Instance.GuideLayer!;

    /// <summary>Disables all guides but these.</summary>
    protected static void KeepGuides(params int[] ids)
    {
        FollowsGuides = true;
        foreach (var guide in Hub.guideDataRoot.dataList)
        {
            if (ids.Contains(guide.id))
                Hub.resetGuide(guide.id);
            else
                Hub.completeGuide(guide.id);
        }
    }

    /// <summary>Waits for the guide, and taps where the hand points until its last step is done, or until that step is reached.</summary>
    protected static void FollowGuide(int id, int? untilStep = null)
    {
        PlayUntil(() => RunningGuide != null, $"guide {id} starts");
        var guide = RunningGuide!;
        Assert.Equal(id, guide.id);
        for (var turns = 0; RunningGuide == guide && !(guide.stepIndex >= untilStep); turns++)
        {
            Assert.True(turns < 600, $"guide {id} stays at step {guide.stepIndex}");
            if (turns % 6 == 5 && GuideHand.Place is { } place)
                Hold(place, frames: 5);
            else
                Frames(6);
        }

        if (untilStep != null)
            return;

        Assert.True(guide.IsLastStep, $"guide {id} ended at step {guide.stepIndex}, under {Top?.GetType().Name}");
        Assert.True(guide.hasComplete);
    }

    protected static void Hold(Vector2 place, int frames)
    {
        Touch(InputKind.TouchBegan, place);
        Frames(frames);
        Touch(InputKind.TouchEnded, place);
        Frames(1);
    }
}
