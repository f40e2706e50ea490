namespace Game.State;

/// <summary>The common part of the boards of live events.</summary>
partial class EducationData
{
    /// <summary>The translated title of the board's event.</summary>
    public string NameOfBoard(EventBoardConfig board) => LocalizedUtils.StringForKey(EventOf(board)?.name);

    private static IEnumerable<KeyValuePair<TKey, T>> Each<TKey, TModel, T>(IDictionary<TKey, TModel> models, Func<TModel, T> read) =>
        models.Select(entry => KeyValuePair.Create(entry.Key, read(entry.Value)));

    private IHDData? EventOf(EventBoardConfig board) => LiveEvents.InWindow(board.open)?.Data;

    private bool IsBoardOpen<C>(EventBoardData<C> board) where C : EventBoardConfig => EventOf(board.config) is { isOpen: true };

    /// <summary>Sends the rewards of the ended run by mail. Some places have none.</summary>
    private void MailBoardReward<C>(EventBoardData<C> board, string text) where C : EventBoardConfig
    {
        if (board.prev.rewards.count == 0)
            return;

        var goods = board.prev.rewards.deepCopy();
        goods.merge();
        var mail = addMailByReward(goods);
        (mail.name, mail.desc) = (LocalizedUtils.Format("{0}排行奖励", NameOfBoard(board.config)), text);
    }
}
