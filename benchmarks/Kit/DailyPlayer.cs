using System.Globalization;
using EducationUI;
using Engine;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Events;
using Game.Guide;
using Game.Meta;
using Game.Modes;
using Game.Samples;
using Game.State;
using Game.Store;
using Game.UI;

namespace Benchmarks;

/// <summary>
/// A player who comes each morning and evening. He opens no page and fights only in the long trial: his other deeds are those of <see cref="Days"/>,
/// and with the game's own operations he claims, draws, throws and builds what he can. He pays nothing and takes tea breaks.
/// </summary>
internal sealed class DailyPlayer : IDisposable
{
    /// <summary>
    /// By how many stages he gets further on a day, and what else he does, from which day on. These are rounded means of `deeds.txt` after
    /// `./bench journey`. On his way back after beginning anew he also wins all stages up to the best one.
    /// </summary>
    private static readonly (int Day, int Stages, string Deeds)[] Days =
    [
        (1, 195, "TG 1190 JSXG 7000 JBBOSS 125 XL 640 FB 60 CQBX 50 LW 8 ST 20 SJMJ 12 SJZB 290 GKGG 80 DTZXSC 300"),
        (2, 46, "JSXG 710 JBBOSS 16 XL 180 FB 12 CQBX 12 LW 2 ST 6 SJMJ 2 SJZB 30 GKGG 18 DTZXSC 28"),
        (8, 44, "JSXG 670 JBBOSS 12 XL 330 FB 6 CQBX 16 LW 2 ST 6 SJMJ 2 SJZB 32 GKGG 22 DTZXSC 28"),
        (15, 28, "JSXG 550 JBBOSS 14 XL 350 FB 6 CQBX 12 LW 2 ST 6 SJMJ 2 SJZB 6 GKGG 14 DTZXSC 28"),
    ];

    private const double Frame = 1 / 30.0;

    private readonly FreshGame program = new();

    public DailyPlayer(DateTimeOffset firstDay, int seed)
    {
        GuideDataHandler.IsSwitchedOff = true;
        Time.LetFramesDriveTheClock(firstDay, TimeZoneInfo.Utc);
        RandomSync._randomSharedInstance = new Random(seed);
        SamplePlayer.New.Enter();
        while (!SamplePlayer.IsOnMainScreen)
            Play(0.1);
    }

    public static EducationData Hub => EducationNode.Instance!.mainData;

    public static void StayAway() => DevSteps.Skip(TimeSpan.FromDays(1));

    public void Live(int day)
    {
        var now = Days.Last(stretch => stretch.Day <= day);
        foreach (var isMorning in (bool[])[true, false])
        {
            var begins = Time.Clock.GetUtcNow();
            OpenSample.TurnCalendar(Hub);
            Play(1);
            for (var left = isMorning ? now.Stages / 2 : now.Stages - now.Stages / 2; left > 0; left--)
                Hub.chapterData!.updateParams(Hub.chapterData.maxStage + 1);
            Hub.updateWYBZCount();
            Do(now.Deeds);
            ClaimTasks();
            foreach (var one in Hub.LiveEvents.All.Where(static one => one.Data.isOpen))
                EventVisits.Visit(Hub, one.Data);
            BuildHouses();
            PopupManager.Instance.HideAllWindow();
            DevSteps.Skip(begins.AddHours(isMorning ? 11 : 13) - Time.Clock.GetUtcNow());
        }
    }

    public void Dispose() => program.Dispose();

    public static void Play(double seconds)
    {
        for (; seconds > 0; seconds -= Frame)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Frame);
        }
    }

    /// <summary>One of the day's two sittings: he begins anew, wins his way back, and does half of what he does on a day.</summary>
    private static void Do(string deeds)
    {
        Hub.statMRDL();
        Hub.statTG(new TaskParameters(Hub.chapterData!.maxStage));
        Hub.statTGMAX(new TaskParameters(Hub.chapterData.maxStage + 1));
        var words = deeds.Split(' ');
        for (var i = 0; i < words.Length; i += 2)
        {
            var (type, count) = (TaskType.GetType(words[i]), int.Parse(words[i + 1], CultureInfo.InvariantCulture) / 2);
            Hub.statTaskParameters(new TaskParameters(count) { cnt2 = count }, type);
            if (type == TaskType.FB)
                Hub.addTrialBonusTicketConsumeCount(count);
        }
    }

    private static void ClaimTasks()
    {
        foreach (var set in Hub.taskObjs.Values)
        {
            foreach (var task in set.dataRoot.dataList)
                Hub.claimTask(set, task);
            foreach (var chest in set.dataRoot.basic.stageList)
                Hub.claimTaskStage(set, chest);
        }

        while (Hub.claimAllBpTask() > 0) { }
        Hub.claimAllReward(Hub.bpDataRoot, null);
        Hub.ClaimStickerSets();
        while (Hub.chainedGiftHD2Data.isHeadFree())
            Hub.chainedGiftHD2ClaimReward(Hub.chainedGiftHD2Data.Head!);
    }

    /// <summary>Throws all dice and spends all silver.</summary>
    private static void BuildHouses()
    {
        while (Hub.houseDataRoot.currentHouse > 0 && Hub.tourEnergyData.add.hasRemainAdsCount)
            Hub.addEnergyByAddData(Energy.Tour);
        while (Hub.houseDataRoot.currentHouse > 0 && Hub.checkEnergyEnough(Energy.Tour, 1))
        {
            Hub.costEnergy(Energy.Tour, 1);
            Hub.statYL();
            Hub.getDiceStep(out var first, out var second);
            Hub.addTourDiceStep(first + second);
            if (Hub.getCurTourData() is { diceRewardType: TourRewardType.rob } raid)
                Hub.endRob(raid);
            else if (Hub.getCurTourData() is { diceRewardType: TourRewardType.ruin } ruin)
                Hub.endRuin(ruin, Hub.houseDataRoot.currentHouseData!.partList[0], ruinSucc: true);
            while (Hub.houseDataRoot.currentHouseData is { unlockStatus: true } house
                && house.partList.Find(part => !part.isMaxLevel && house.getCost(part) <= Hub.totalLGPoint) is { } part)
            {
                Hub.costResource(Resource.LGPoint, house.getCost(part));
                Hub.upgradeHousePart(house, part, 1);
                if (Hub.canPassHouse(house))
                    Hub.passHouse(house);
            }
        }
    }
}
