namespace Game.UI;

/// <summary>What lay in ten chests comes out one by one, and the best of it gets the whole screen first.</summary>
public partial class RewardWindow
{
    private const float RevealDelay = 0.15f;

    private bool needPlayTenChestOpenAni;
    private int _currentIndex;

    /// <summary>Right after the window was shown. No tap closes it until all is out.</summary>
    public void playGetAni()
    {
        needPlayTenChestOpenAni = true;
        foreach (var cell in viewNode.rewardList.Children)
            (cell.Alpha, cell.Touchable) = (0, false);
    }

    private void RevealNext()
    {
        if (isClosing || _currentIndex >= curSegReward.count)
            needPlayTenChestOpenAni = false;
        else if (curSegReward[_currentIndex] is { equipmentInstance.quality: EquipmentQuality.Q4 or EquipmentQuality.Q5 } great)
            PopupManager.Instance.ShowWindow(new RewardShowWindow(great, Reveal));
        else
            Reveal();
    }

    private void Reveal()
    {
        if (isClosing)
            return;

        var cell = CellOf(_currentIndex++);
        (cell.Alpha, cell.Touchable) = (1, true);
        UITimers.Add(RevealDelay, 1, RevealNext);
    }
}
