/*
 * Shows a subclass's text below the stage title, plays its animation once, then completes and
 * removes the element.
 */
using CommonUI;

namespace Game.UI;

/// <summary>An announcement as a short text.</summary>
public abstract class NoticeAnime : GuideAnime
{
    protected const string Highlight = "#FF6600";
    private const float BelowStageTitle = 250;

    /// <summary>The position of texts about the hero: below the title of the stage.</summary>
    internal static Vector2 Place
    {
        get
        {
            var title = educationNode.uiNode.stageInfoNode;
            // Takes the title's lower edge in root coordinates, so the place follows the layout:
            // an edge at 180 gives 430.
            return new Vector2(UIRoot.Instance.Width / 2, title.ToRoot(new Vector2(0, title.Height)).Y + BelowStageTitle);
        }
    }

    protected abstract string Text { get; }

    public override void start()
    {
        // Completes even when nothing can be shown, because the queue goes on only after that
        // call.
        if (!educationNode.inBattleScene || NoticeInformationNode.CreateInstance() is not { } notice)
        {
            animeComplete();
            return;
        }

        PutOver(notice);
        notice.Position = Place;
        notice.infoNode.titleLabel.Text = Text;
        notice.playAni.Play(() =>
        {
            // This may start the next announcement at once; the removal below still hits the right
            // element, as it uses the captured one.
            animeComplete();
            UIChild.removeFromParent(notice);
        });
    }
}
