namespace Game.UI;

/// <summary>Shows the contents of ten chests one by one. The best ones fill the whole screen first.</summary>
public partial class RewardWindow
{
    private const float RevealDelay = 0.15f;

    private bool needPlayTenChestOpenAni;
    private int _currentIndex;

    /// <summary>Call it right after showing the window. No tap closes it until everything is shown.</summary>
    public void playGetAni()
    {
        needPlayTenChestOpenAni = true;
        foreach (var cell in viewNode.rewardList.Children)
            (cell.Alpha, cell.Touchable) = (0, false);
    }

    private void RevealNext()
    {
        if (isClosing || _currentIndex >= curSegReward.count)
        {
            needPlayTenChestOpenAni = false;
            if (!isClosing)
                Redeem(curSegReward);
        }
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
        (cell.Alpha, cell.Touchable, cell.Scale) = (1, true, new Vector2(1.4f));
        cell.SetPivot(0.5f, 0.5f);
        UITweenConvert.scaleTo(cell, Vector2.One, RevealDelay).WithEase(Ease.OutBack);
        GameSoundManager.playSFX("Stamp");
        UITimers.Add(RevealDelay, 1, RevealNext);
    }
}
