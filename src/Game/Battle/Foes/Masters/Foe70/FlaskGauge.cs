using EducationUI;

namespace Game.Battle;

/// <summary>The dial on the drinker's gourd, which shows how drunk he is.</summary>
internal sealed class FlaskGauge : IDisposable
{
    private const float BurstTime = 0.5f;

    private readonly Foe enemy;
    private readonly JiuhuNode? countNode = JiuhuNode.CreateInstance();

    public FlaskGauge(Foe enemy)
    {
        this.enemy = enemy;
        if (countNode == null)
            return;

        enemy.mainNode.battleNode.enemyUINode.AddChild(countNode);
        countNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        Show(0, 1);
    }

    /// <summary>Updates the dial. Called in each frame.</summary>
    public void Show(float drunk, float most)
    {
        if (countNode == null)
            return;

        (countNode.Max, countNode.Value, countNode.Visible) = (most, drunk, !enemy.hideUI);
        (countNode.X, countNode.Y) = enemy.foeNode.getJiuhuPos(enemy.mainNode.battleNode.enemyUINode) is var at ? (at.X, at.Y) : default;
        countNode.Rotation = enemy.foeNode.getJiuhuRotation();
    }

    /// <param name="bursts">The dial fades out with a flash.</param>
    public void End(bool bursts)
    {
        if (countNode == null)
            return;

        if (bursts)
            countNode.runEffect();
        UITweenConvert.fadeTo(countNode, 0, bursts ? BurstTime : 0, setUpdate: false);
    }

    public void Dispose() => countNode?.Dispose();
}
