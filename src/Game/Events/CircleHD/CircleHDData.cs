namespace Game.Events;

/// <summary>
/// The player's run of a coin event. Each point turns over a coin of the present circle, until the arrow comes up and leads one circle
/// further in. The innermost arrow gives the rest of the board.
/// </summary>
public sealed partial class CircleHDData : PointEventData<CircleHDConfig>, IUpdateTimeObject
{
    /// <summary>The circle on which the first board begins.</summary>
    private const int FirstCircle = 2;

    private const float LeastShare = 0.5f, MostShare = 0.6f, LeastWeight = 0.2f, MostWeight = 0.8f;

    /// <summary>The number of the current board, from 0; the number of boards when all are finished.</summary>
    [Saved("cmid")] public int curMapID { get; private set; }

    public int curCircle { get; private set; }

    /// <summary>Draws made on the current circle.</summary>
    [Saved("ccnt")] public int curCount { get; set; }

    /// <summary>For each circle, in the order of play: the draw at which its arrow comes up.</summary>
    public List<int> countList { get; private set; } = null!;

    /// <summary>Index of the current circle in <see cref="countList"/>.</summary>
    [Saved("cci")] public int curCountIndex { get; private set; }

    public Dictionary<int, CircleHDTemplateData> templates { get; private set; } = null!;

    public Dictionary<int, HDStageData> stages { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<HDStageData> stageList { get; private set; } = null!;

    public override string module => EduModule.CircleHD;

    public override string redPointKey => RedPointKey.CircleHD + id;

    public string redPointCircleTabKey => redPointKey + "CircleTab";

    public bool IsFinished => curMapID >= templates.Count;

    public override string? WhyNoMorePoints => IsFinished ? "奖励抽取完毕！" : null;

    public CircleHDTemplateData curMap => MapAt(curMapID);

    public CircleHDTemplateData nextMap => MapAt(curMapID + 1);

    public CircleHDTemplateData thirdMap => MapAt(curMapID + 2);

    public CircleHDTemplateData preMap => MapAt(curMapID - 1);

    public override IEnumerable<IGoal> Goals => [.. base.Goals, .. stageList];

    /// <summary>Starts daily tasks over.</summary>
    public bool updateByNtpTime(int ntpTime) => isOpen && taskList.Count(task => task.updateByNTPTime(ntpTime)) > 0;

    /// <summary>Makes one draw on the current circle.</summary>
    /// <param name="key">The key of the place that came up.</param>
    /// <param name="circle">The circle of that place.</param>
    /// <returns>
    /// The coin that was turned over, or the rest of a board whose last arrow came up; null for any other arrow.
    /// </returns>
    public List<CircleHDRewardData>? Flip(out string key, out int circle)
    {
        if (curCountIndex >= countList.Count)
            reloadCountList();
        circle = curCircle;
        var places = curMap.rewardMap[circle];
        var hidden = places.FindAll(static place => !place.IsArrow && place.status != CircleHDRewardStatus.Claimed);
        curCount++;
        if (curCount < countList[curCountIndex] && hidden.getRandomOne() is { } coin)
        {
            coin.claimReward();
            key = coin.key;
            return [coin];
        }

        key = places[0].key;
        ViewCircle();
        return addCurCircle() ? preMap.rewardList.FindAll(static place => !place.IsGiven) : null;
    }

    /// <summary>Turns up what is left on the current circle.</summary>
    public void ViewCircle()
    {
        foreach (var place in curMap.rewardMap[curCircle])
        {
            if (!place.IsArrow)
                place.viewReward();
        }
    }

    /// <returns>Whether that was the last circle of the board.</returns>
    public bool addCurCircle()
    {
        (curCircle, curCountIndex, curCount) = (curCircle + 1, curCountIndex + 1, 0);
        if (curCircle <= curMap.maxCircle)
            return false;

        curMapID++;
        curCircle = curMap.minCircle;
        return true;
    }

    /// <summary>Decides for the circles of three boards when their arrows come up: after a little more than half of the coins.</summary>
    public void reloadCountList()
    {
        curCountIndex = 0;
        var share = FC.GetRandom(LeastShare, MostShare);
        List<int> sizes =
        [
            .. from map in new[] { curMap, nextMap, thirdMap }
               from circle in Enumerable.Range(map.minCircle, Math.Max(0, map.maxCircle - map.minCircle + 1))
               where map.rewardMap.ContainsKey(circle)
               select map.rewardMap[circle].Count,
        ];
        var weights = sizes.ConvertAll(static _ => FC.GetRandom(LeastWeight, MostWeight));
        var unit = weights.Sum() / (share * sizes.Count);
        countList = [.. sizes.Zip(weights, (size, weight) => Math.Min(size, (int)MathF.Round(weight / unit * size)))];
    }

    public override void initialize()
    {
        base.initialize();
        curCircle = FirstCircle;
        (countList, templates, stages) = ([], [], []);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["cl"] = countList;
        cacheData.setInt("cc", curCircle);
        return base.toCacheData();
    }

    protected override void PointsChanged() => stageList.ForEach(stage => stage.unlock(totalHDPoint));

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        curCircle = parameters.intValue("cc");
        countList = parameters.intListValue("cl") ?? [];
    }

    protected override void updateValue()
    {
        base.updateValue();
        stageList = stages.ById();
        Global.Instance.addUpdateTime(this, CircleHDDataHandler.Instance);
    }

    private CircleHDTemplateData MapAt(int number) => templates[Math.Clamp(number, 0, templates.Count - 1)];

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        loadUserDataByDict(saved, "stage", stages, config.stages);
        loadUserDataByDict(saved, "templates", templates, config.templates);
    }
}
