namespace Game.Battle;

/// <summary>Applies the player's inner arts to the hero, also those that he learns during the battle.</summary>
public partial class Hero
{
    private void startMind()
    {
        foreach (var mind in mainData.mindDataRoot?.dataList.Where(static mind => mind.IsLearned) ?? [])
            ins.addMind(mind, firstGain: false);
        mainData.gainMindEvent += OnMindGained;
    }

    private void stopMind()
    {
        mainData.gainMindEvent -= OnMindGained;
        ins.clearMind();
    }

    private void OnMindGained(MindData mind) => ins.addMind(mind, firstGain: true);
}
