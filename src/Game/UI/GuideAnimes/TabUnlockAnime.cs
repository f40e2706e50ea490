/*
 * Flashes the tab's button, then shows the tab's name and news through NoticeAnime.
 */
using EducationUI;

namespace Game.UI;

/// <summary>Announces an unlocked tab with its contents.</summary>
public sealed class TabUnlockAnime(EduTabButton button, UnlockSystemConfig unlock) : NoticeAnime
{
    protected override string Text => LocalizedUtils.Format(
        "[color={0}]{1}[/color]开放了\n{2}", Highlight, LocalizedUtils.StringForKey(unlock.name), LocalizedUtils.StringForKey(unlock.news));

    public override void start()
    {
        // Runs before the base call, so the button flashes even when the text is skipped.
        AutoAttackUnlockAnime.Flash(button, "eft_book_17");
        base.start();
    }
}
