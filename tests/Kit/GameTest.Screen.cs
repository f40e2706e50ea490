using EducationUI;

namespace TestKit;

// What the player sees: windows, alerts and toasts.
public abstract partial class GameTest
{
    protected static PopupManager Popups => PopupManager.Instance;

    protected static Window? Top => UIRoot.Instance.TopWindow;

    /// <summary>The text of the last toast since <see cref="ForgetToast"/>.</summary>
    protected static string? Told => Global.Instance.noticeInfoNode is { IsDisposed: false } toast ? toast.infoNode.titleLabel.Text : null;

    /// <summary>What the bubble above his finger explains, until his next tap.</summary>
    protected static string? Explained => UIRoot.Instance.Children.OfType<CommonUI.Bubble>()
        .Where(static bubble => bubble.Visible).Select(static bubble => string.Join(' ', Reading.Of(bubble))).FirstOrDefault();

    /// <summary>The toasts that wait for their turn, or for a screen.</summary>
    protected static IEnumerable<string> ToastsToCome => Global.Instance.showNoticeStructs.Select(notice => notice.text);

    /// <summary>Whether it is no picture of a button, and its middle is on the screen and not scrolled out of its list.</summary>
    protected static bool IsMeantForTaps(UIObject button)
    {
        var middle = button.ToRoot(button.Size / 2);
        for (UIObject? around = button; around != null; around = around.Parent)
        {
            var (corner, end) = (around.ToRoot(default), around.ToRoot(around.Size));
            if (!around.Touchable || (around is UIRoot or UIComponent { Scroll: not null }
                && (middle.X < corner.X || middle.Y < corner.Y || middle.X > end.X || middle.Y > end.Y)))
                return false;
        }

        return true;
    }

    /// <summary>Waits until a window of this class is on top and responds.</summary>
    protected static T Open<T>() where T : Window
    {
        PlayUntil(() => Top is T { Touchable: true } and IPopupWindow { OnShowWindow: true }, $"{typeof(T).Name} is open");
        return (T)Top!;
    }

    /// <summary>Shows a window directly, and waits until it responds.</summary>
    protected static T Open<T>(T window) where T : Window
    {
        Popups.ShowWindow(window);
        PlayUntil(() => Top == window, $"{typeof(T).Name} is on top");
        return Open<T>();
    }

    /// <summary>Takes the last toast away, so that a new one is noticed even if it says the same.</summary>
    protected static void ForgetToast() => Global.Instance.noticeInfoNode?.Dispose();

    /// <summary>Runs an action and waits for its toast.</summary>
    protected static void Tells(string toast, Action cause)
    {
        ForgetToast();
        cause();
        PlayUntil(static () => Told != null, $"the toast '{toast}'");
        Assert.Equal(toast, Told);
        Assert.InRange(Global.Instance.noticeInfoNode!.Position.X, 0, UIRoot.Instance.Width);
    }

    /// <summary>Checks an alert's text and confirms it.</summary>
    protected static void Confirm(string partOfText)
    {
        var alert = Open<PopupWindow<CommonUI.AlertNode>>();
        var question = alert.mainNode!.adapterNode.contentNode;
        Assert.Contains(partOfText, question.contentLabel.Text);
        Tap(question.confirmButton);
        PlayUntil(() => alert.IsDisposed);
    }

    /// <summary>Waits for the window with what the player has got, and closes it and those that follow.</summary>
    protected static void CloseRewards()
    {
        PlayUntil(() => Top is RewardWindow);
        while (Top is RewardWindow rewards)
        {
            Play(1);
            rewards.CloseBtnEvent();
            Play(0.5);
        }
    }

    /// <summary>
    /// If the test ends on the main screen, the back key must ask whether he wants to quit. Otherwise something that he has done still holds the
    /// game, and the windows that wait for him, too.
    /// </summary>
    private static void CheckThatHeMayQuit()
    {
        for (var tries = 0; bareMain == null && IsOnMainScreen && Main.uiNode.eduTab == EduTab.None && !GuideDataHandler.Instance.IsGuiding; tries++)
        {
            Assert.True(tries < 20, "The back key does nothing on the main screen.");
            Press(Key.Escape);
            if (Top == null)
                Play(0.5, framesPerSecond: 20);
        }
    }

    /// <summary>Runs an action and waits until the main screen was reloaded.</summary>
    protected static void Reloads(Action cause)
    {
        var before = EducationNode.Instance;
        cause();
        PlayUntil(() => EducationNode.Instance != before && IsOnMainScreen);
    }
}
