namespace Bake.Checks;

/// <summary>The levels of training that give Focus.</summary>
internal sealed class TrainingRules : ContentRules
{
    protected override void Check()
    {
        Need("training.levelForBook.0");
    }
}
