namespace TrialUI;

/// <summary>Requests the arena's board again as soon as the period has ended, while its card is visible.</summary>
public partial class TrialMenuNode
{
    private const int MostRankRequests = 3;

    /// <summary>Number of requests in this round; 0 while none is running.</summary>
    private int _rankReqCount;

    private RankData? rankData => educationData.rankData;

    private void startRankReq()
    {
        Scope.Listen(educationData, it =>
        {
            it.rankGetSuccAction += rankGetSuccAction;
            it.rankGetFailAction += rankGetFailAction;
        });
        Scope.EverySecond(updateRankReq);
        RequestRank();
    }

    private void updateRankReq()
    {
        if (selected && tab.SelectedPage == "normal" && _rankReqCount == 0 && rankData?.curr.deadline <= NTPManager.Instance.time)
            RequestRank();
    }

    private void RequestRank()
    {
        if (rankData is not { } board)
            return;

        _rankReqCount++;
        educationData.rankGet(board);
    }

    private void rankGetSuccAction(RankData board)
    {
        if (board == rankData)
            _rankReqCount = 0;
    }

    private void rankGetFailAction(int type)
    {
        if (type != rankData?.config.type)
            return;

        if (_rankReqCount < MostRankRequests)
            RequestRank();
        else
            _rankReqCount = 0;
    }
}
