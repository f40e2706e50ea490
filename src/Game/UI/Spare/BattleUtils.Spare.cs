namespace Game.UI;

partial class BattleUtils
{
    /// <summary>Always true: drawing is sorted by layer, order and height, not by the node tree.</summary>
    public bool disableSorting => true;
}
