namespace Game.UI;

// TODO: node tree
public interface INode;
