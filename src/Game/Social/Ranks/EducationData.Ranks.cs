using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Ranks"/>.</summary>
partial class EducationData
{
    private Ranks ranks => field ??= new(this);

    public event Action<RankData>? rankGetSuccAction;

    /// <summary>Gets the board's type.</summary>
    public event Action<int>? rankGetFailAction;

    public event Action<RankData>? rankGetRuleSuccAction;

    /// <summary>Raised when the board has entered a new period.</summary>
    public event Action<RankData>? rankRefreshAction;

    public RankData rankData => ranks.rankData;

    public bool needRankGetByNext => ranks.needRankGetByNext;

    public void rankGet(RankData rankData) => HttpUtils.Instance?.rankGetRequest.request(rankData.config.type);

    public void rankSet(RankData rankData, double count, List<RankEquipmentQuery>? es, string text, bool force = false) =>
        ranks.rankSet(rankData, count, es, text, force);
    public void rankGetSuccByRequest(IDictionary<int, RankGetModel> models) => ranks.rankGetSuccByRequest(models);
    private void startRank() => ranks.Start();
    private void updateRank() => ranks.Update();

    private static void OfferToUploadAgain(Action upload) => PopupManager.Instance.ShowWindow(new ScoreUploadWindow(upload));
}
