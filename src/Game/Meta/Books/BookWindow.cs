using TrainingUI;

namespace Game.Meta;

/// <summary>The book page in a window over the battle.</summary>
public sealed class BookWindow : BattleWindow<BookMainNode, BookNode>
{
    private BookPageNode Page => viewNode.bookPageNode;

    protected override void OnInit()
    {
        base.OnInit();
        Page.reload(educationNode);
        Page.onView();
        Scope.On(Page.vBookList.onScroll, FadeTip);
        FadeTip();
    }

    protected override void OnShown()
    {
        base.OnShown();
        GuideDataHandler.PostNotification(GuideNotification.Guide5CheckNotification);
    }

    /// <summary>He has seen all books, whichever way he leaves.</summary>
    protected override void OnRemovedFromStageEvent()
    {
        if (HasMainScreen)
            Page.viewAllBook();
        base.OnRemovedFromStageEvent();
    }

    /// <summary>Fades the tip out where the list would overlap it.</summary>
    private void FadeTip()
    {
        Page.bookList.LayoutNow();
        viewNode.tipLabel.Alpha = Page.Cell(Page.bookDataList.Count - 1) is { } last
            ? Math.Clamp((viewNode.tipLabel.Top - viewNode.FromRoot(last.ToRoot(last.Size)).Y) * 0.01f, 0, 1)
            : Page.bookDataList.Count == 0 ? 1 : 0;
    }
}
