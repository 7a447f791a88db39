namespace Fernhoof;

public class UITrainingTabItem : UITabItem;
