/*
 * Holds a button down for four seconds, while its action repeats, and checks that everything on
 * the page is back at a scale it had before. The test first watches the page at rest to learn the
 * range of scales of each element, then presses, releases and compares. Show prepares the page and
 * the means to pay for each case.
 */
using EducationUI;

namespace Game.Tests.UI;

/// <summary>Buttons that go on while they are held, until the player can't pay any more.</summary>
public sealed class HeldButtonTests : GameTest
{
    [Theory]
    [InlineData("training")]
    [InlineData("a piece")]
    [InlineData("the dice")]
    public void All_is_as_large_as_before(string held)
    {
        EnterAs(SamplePlayer.Late);
        Main.increasePauseCount(); // or the fight would pay him meanwhile
        var button = Show(held);
        Play(1);
        // The equipment case opens a window; the other two stay on the main screen, where the main
        // content is measured instead.
        var view = Top?.Content ?? Main.uiNode.contentNode;
        var sizes = new Dictionary<UIObject, (float Least, float Most)>();
        for (var frame = 0; frame < 240; frame++) // some things breathe
        {
            Frames(1);
            foreach (var thing in UIRoot.VisibleIn(view))
            {
                // An element seen for the first time starts with its present scale as both least
                // and most.
                var (least, most) = sizes.GetValueOrDefault(thing, (thing.Scale.X, thing.Scale.X));
                sizes[thing] = (Math.Min(least, thing.Scale.X), Math.Max(most, thing.Scale.X));
            }
        }

        var place = button.ToScreen(button.Size / 2);
        Touch(InputKind.TouchBegan, place);
        Play(4);
        Touch(InputKind.TouchEnded, place);
        Play(2);
        // Elements that were disposed during the press are left out, since their scale says
        // nothing any more.
        Assert.All(
            sizes.Where(static each => !each.Key.IsDisposed),
            static each => Assert.InRange(each.Key.Scale.X, each.Value.Least - 0.01f, each.Value.Most + 0.01f));
    }

    /// <summary>Opens the page of a button, and gives him enough for some steps.</summary>
    private static UIObject Show(string held)
    {
        switch (held)
        {
            case "training":
                Main.uiNode.eduTab = EduTab.Training;
                // Takes all his gold first, so that the amount he can spend is 20,000 whatever the
                // sample player owned.
                Hub.costGold(Hub.totalShowGold);
                Give("gold", 20_000);
                return Main.uiNode.trainingNode!.trainingNode.trainingNode.Cell(0).btn;
            case "a piece":
                Hub.costResource(Resource.Iron, Hub.resourceShowCount(Resource.Iron));
                Give("iron", 20_000);
                return Open(new EquipmentUpgradeWindow(Hub.heroData.suitData!.equipments.Values.First())).viewNode!.btn;
            default:
                Main.uiNode.eduTab = EduTab.Tour;
                return Main.uiNode.tourNode!.diceNode.btn;
        }
    }
}
