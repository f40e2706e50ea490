/*
 * Reads the same tab of an event before and after the player is given its prize: the prize's
 * picture must be there at first and gone once he owns it.
 */
namespace Game.Tests.Events;

/// <summary>Portraits and titles that an event offers again in its next run.</summary>
public sealed class KeepsakeTests : GameTest
{
    [Theory]
    [InlineData(4, 310, "dice", "avatar40", "<portrait40>")]
    [InlineData(4, 304, "roulette", "avatar24", "<portrait18>")]
    [InlineData(5, 338, "circle", "avatar30", "<portrait24>")]
    [InlineData(6, 316, "bingo", "title36", "<titleBg36>")]
    [InlineData(6, 340, "task", "avatar41", "<portrait41>")]
    public void A_prize_that_he_has_is_shown_as_the_gems_that_he_would_get(int week, int window, string tab, string prize, string picture)
    {
        EnterInWeek(week);
        Assert.Contains(picture, Page());
        // For a title the second argument is its duration, for a portrait the number of pieces.
        Give(prize, prize.StartsWith("title") ? PlayerTitleData.ForEver : 1);
        Assert.DoesNotContain(picture, Page());

        string Page()
        {
            // Closing all windows first makes the tab open anew, so the text read is never that of
            // a page built before the gift.
            PopupManager.Instance.HideAllWindow();
            Play(1);
            Main.OpenEvent(Hub.LiveEvents.InWindow(window)!.Data, tab);
            Play(1);
            return string.Join('\n', Reading.Of(Top!.Content!));
        }
    }
}
