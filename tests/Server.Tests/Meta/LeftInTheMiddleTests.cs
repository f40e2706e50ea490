using BingoHDUI;
using ChestHDUI;
using CircleHDUI;
using DiceUI;
using GQHDUI;
using HDUI;
using TicketUI;
using TreeHDUI;

namespace Server.Tests;

/// <summary>The player leaves a page while it shows what it has given. He reads it afterwards, and only once.</summary>
public sealed class LeftInTheMiddleTests : GameTest
{
    /// <summary>Seconds in which the main screen has told everything, with the windows that greet a player who returns.</summary>
    private const int LongEnough = 30;

    private readonly Dictionary<string, double> given = [], read = [];

    private static HDData Caskets => Hub.hdDataRoot!.getData(2)!;

    public enum Page { Boxes, Chest, Lots, Bingo, Casket, Cracker, Coins, Tree, Dice, Tour, House, Run }

    public enum Way { BackKey, AllWindowsClose, Kill }

    [Theory]
    [InlineData(3, Page.Boxes)]
    [InlineData(3, Page.Chest)]
    [InlineData(2, Page.Lots)]
    [InlineData(6, Page.Bingo)]
    [InlineData(3, Page.Casket)]
    [InlineData(5, Page.Cracker)]
    [InlineData(5, Page.Coins)]
    [InlineData(2, Page.Tree)]
    [InlineData(2, Page.Dice)]
    [InlineData(1, Page.Tour)]
    [InlineData(1, Page.House)]
    [InlineData(1, Page.Run)]
    public void What_a_page_had_no_time_to_show_is_read_once(int week, Page page)
    {
        SetWeek(week);
        LaunchAs(SamplePlayer.Late);
        Fight.pauseBattleCount++; // won stages pay, too
        foreach (var way in Enum.GetValues<Way>())
        {
            Read();
            given.Clear();
            read.Clear();
            Hub.claimRewardStopAction += Note;
            Main.powerSavingObject?.wakeUp();
            Begin(page);
            Assert.NotEmpty(given);
            Play(0.3);
            Leave(way);
            Read();
            Assert.True(given.Count == read.Count && !given.Except(read).Any(), $"{page}, {way}: given {Text(given)}, read {Text(read)}");
            Assert.DoesNotContain(ResourceDataHandler.Instance.dataRoot.dataList, static one => one.tempCount != 0);
            Hub.claimRewardStopAction -= Note;
        }
    }

    private void Begin(Page page)
    {
        switch (page)
        {
            case Page.Boxes:
                Hub.addResource(Hub.summerHDData!.resourceType, 15);
                Tap(OpenFromList<SummerHDWindow>(Hub.summerHDData).Page<DrawBoardPage>()!.GetChild<DrawFootNode>("footNode")!.drawBtn);
                break;
            case Page.Chest:
                Hub.addChestHDCount(Hub.chestHDData1!, 1);
                Tap(OpenFromList<ChestHDWindow>(Hub.chestHDData1!).Page<ChestHDChestNode>()!.btn);
                break;
            case Page.Lots:
                Skip(TimeSpan.FromDays(1));
                PlayUntil(static () => Hub.kfqdData2!.canClaim);
                Tap(OpenFromList<GQHDWindow>(Hub.kfqdData2!).Page<GQHDNode>()!.freeBtn);
                break;
            case Page.Bingo:
                Hub.addHDCount(1, Hub.hdData16!);
                Tap(OpenFromList<BingoHDWindow>(Hub.hdData16!).Page<BingoHDBingoNode>()!.btn);
                break;
            case Page.Casket:
                Hub.addHDCount(1, Caskets);
                var shelves = OpenFromList<HDCommonWindow>(Caskets).Page<HDRouletteNode>()!.GetChild<UIList>("list")!;
                Tap(shelves.Children.OfType<RouletteSlot>().First(static slot => slot.IsClosed));
                break;
            case Page.Cracker:
                Hub.addHDCount(1, Hub.hdData3!);
                Tap(OpenFromList<HDCommonWindow>(Hub.hdData3!).Page<HDSfRewardNode>()!.drawBtn);
                break;
            case Page.Coins:
                Hub.circleHDData1!.StartFresh();
                Hub.addCircleHDCount(Hub.circleHDData1, 1);
                Tap(OpenFromList<CircleHDWindow>(Hub.circleHDData1).Page<CircleHDCircleNode>()!.btn);
                break;
            case Page.Tree:
                Hub.treeHDData1!.StartFresh();
                Hub.TellEventRenewed(Hub.treeHDData1);
                Hub.addResource(Hub.treeHDData1.resourceType, 100);
                var tree = OpenFromList<TreeHDWindow>(Hub.treeHDData1);
                TapTab(tree, HDModule.Chest);
                Tap(tree.Page<TreeHDChestNode>()!.itemNode10.btn);
                break;
            case Page.Dice:
                var content = Hub.hdData7!.currData!;
                content.ThrownStep = HDDiceMapData.TileCount;
                var board = OpenFromList<HDCommonWindow>(Hub.hdData7).Page<DiceBoard>()!;
                PlayUntil(() => board.status == DiceBoardStatus.PrepareOver);
                Tap(board.GetChild<DiceThrowNode>("throwNode")!.confirmBtn);
                break;
            case Page.Tour:
                Tap("tabBtn3");
                var tour = Main.uiNode.tourNode!;
                PlayUntil(() => tour.isDiceIdle);
                Hub.addEnergyCount(Energy.Tour, 100, "");
                Tap(tour.diceNode.btn);
                PlayUntil(() => tour.status == TourUI.TourNodeStatus.PrepareOver);
                break;
            case Page.House:
                Hub.addResource(Resource.LGPoint, 1e12);
                var house = Hub.houseDataRoot.currentHouseData!;
                for (; house.currentPartLevel + 1 == house.totalPartLevel || house.getStageRewardByLevel(house.currentPartLevel + 1) is not { status: HouseStageDataStatus.Normal };
                    house = Hub.houseDataRoot.currentHouseData!)
                {
                    Hub.upgradeHousePart(house, house.partList.Last(CanGrow), 1);
                    if (Hub.canPassHouse(house))
                        Hub.passHouse(house);
                }

                var parts = Open(new HouseWindow()).viewNode.list;
                Tap(((TourUI.HousePartCellNode)parts.GetItem(house.partList.FindIndex(CanGrow))!).node.btn);
                break;

            case Page.Run:
                Fight.pauseBattleCount = 0;
                Hub.addEnergyCount(Energy.ChipTrial, 5, "");
                Tap(Open(new ChipTrialWindow(Trial20DataHandler.Instance.dataRoot)).viewNode.enterBtn);
                PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
                PlayRun(() => given.Count > 0);
                break;

                static bool CanGrow(HousePartData part) => part is { isMaxLevel: false, needRecover: false };
        }
    }

    private void Leave(Way way)
    {
        switch (way)
        {
            case Way.BackKey:
                Press(Key.Escape);
                break;
            case Way.AllWindowsClose:
                Popups.HideAllWindow();
                break;
            case Way.Kill:
                KillAndComeBack();
                Hub.claimRewardStopAction += Note;
                break;
        }
    }

    /// <summary>Reads the windows with rewards, and closes all others.</summary>
    private void Read()
    {
        for (var seconds = 0; seconds < LongEnough; seconds++)
        {
            Play(1, framesPerSecond: 30);
            if (Top is RewardWindow { OnShowWindow: true } rewards)
            {
                foreach (var one in rewards.curSegReward)
                    Add(read, one);
                Play(1);
                rewards.CloseBtnEvent();
            }
            else if (Top is ChipTrialResultWindow { viewNode.Touchable: true } result)
            {
                foreach (var one in result.reward)
                    Add(read, one);
                result.CloseBtnEvent();
            }
            else if (Top != null)
            {
                Press(Key.Escape);
            }
            else
            {
                Main.uiNode.eduTab = EduTab.None;
            }
        }
    }

    private void Note(SimpleRewardListConfig list)
    {
        foreach (var one in list)
            Add(given, one);
    }

    private static void Add(Dictionary<string, double> sums, SimpleRewardConfig one)
    {
        if (one.rewardType != SimpleRewardType.Chest && one.toCacheData().Key is { Length: > 0 } key) // of a letter, the stickers count
            sums[key] = Math.Round(sums.GetValueOrDefault(key) + one.count, 3);
    }

    private static string Text(Dictionary<string, double> sums) => string.Join(' ', sums);
}
